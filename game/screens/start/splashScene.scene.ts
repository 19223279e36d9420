// The first thing that a player sees: the game's name, its people, and how much is still to come.

import { dot, group as scaled } from '../../../art/draw.ts';
import { drawCharacter, drawIcon, drawing, drawUi, person, type RoleName, standing } from '../../../art/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { area, component, group, picture, words } from '../../../workshop/kit/scene.ts';

type Mood = NonNullable<NonNullable<Parameters<typeof person>[1]>['mood']>;
/** `size` is a share of their true one: those at the back are smaller, and stand higher. */
const somebody = (who: RoleName, mood: Mood, x: number, size: number) => {
  const onFeet = drawing(() =>
    scaled(`scale(${size}) translate(0 -560)`, standing(drawCharacter(person(who, { mood })))),
  );
  return picture(onFeet, { stands: [x, -255 - 200 * size] });
};

const white = drawing(() => dot(0, 0, 11, '#ffffff'));
const hopping = (x: number) => picture(white, { at: [x, 0] });

/** Stands before all scenes and outlives them: the template of notices, the sign of waiting, and the sign of videos. */
const persistRoot = group(
  {
    // Notices come to rest above the name of the prize for a level that is won.
    tipsNode: group(
      { bg_tip: picture(drawUi('toast'), { at: [0, 0] }, { lbTips: words('', { color: '#ffffff' }) }) },
      { at: [0, 50] },
    ),
    busyNode: picture(
      drawUi('toast', 180, 84),
      { at: [0, 0], hidden: true },
      { left: hopping(-44), middle: hopping(0), right: hopping(44) },
    ),
    videoIcon: picture(drawUi('mark', 'play', 'video', 24), { at: [0, 0], hidden: true }),
  },
  {
    has: [
      component('myPersistRootNode', {
        tipsNode: { node: 'persistRoot/tipsNode' },
        busyNode: { node: 'persistRoot/busyNode' },
        videoIcon: { node: 'persistRoot/videoIcon' },
      }),
    ],
  },
);

export default group(
  {
    ground: ground('#ffcf5c'),
    rays: picture(drawUi('rays', 144, '#ffd978'), { at: [0, -93], size: 5400 }),
    bulb: picture(drawIcon('light-bulb'), { at: [0, 470], size: 116 }),
    logo: area([654, 218], { at: [0, 262], has: [component('Sprite'), component('logoCtl')] }),
    police: somebody('policeman', 'shocked', -255, 0.84),
    consort: somebody('consort', 'joy', 265, 0.84),
    zombie: somebody('zombie', 'smug', -125, 0.9),
    ghost: somebody('ghost', 'sad', 145, 0.9),
    woman: somebody('woman', 'joy', 10, 1.04),
    track: picture(
      drawUi('track', 460, 48),
      { at: [0, -543] },
      { imgPro: picture(drawUi('fill', 'primary', 450, 38), { at: [-225, 0], anchor: [0, 0.5] }) },
    ),
    lbLoading: words('正在想坏点子…', { letters: 28 }, { at: [0, -601] }),
    persistRoot,
  },
  { has: [component('splashScene')] },
);
