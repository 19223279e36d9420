// A silent film has lost its titles. For each picture there is one line that fits, and all others speak of something that cannot
// be seen there. The last picture shows the actors asleep at their own film, and why the bride would not turn round.

import { type BackdropName, drawProp, drawUi, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, hearts, picture, seatIn, window } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';

/**
 * The height at which people and things stand inside a shot, shared so that they keep to one
 * floor.
 */
const GROUND = -132;
/**
 * Hidden by default, because the level switches the pictures on one at a time. The preview passes
 * false, since its single shot has to be seen at once.
 */
const shot = (place: BackdropName, things: Items, hidden = true) =>
  window(
    [560, 330],
    { ground: group({ wall: picture(backdrop(place, 'creepy')) }, { at: [0, 130], scale: 0.78 }), ...things },
    { hidden },
  );
/**
 * Half size suits most of the actors; the patient in the hospital is set to 0.48.
 */
const small = (who: ReturnType<typeof person>, x: number, scale = 0.5) => figure(who, { at: [x, GROUND], scale });
/**
 * The row lies 18 above the floor, at -114. Chair and sleeper are both placed by these two values,
 * so that they stay together when either is changed.
 */
const [SEAT, ROW] = [0.54, GROUND + 18];
/**
 * The person goes to seatIn as well as to figure, because the place in the chair is worked out for
 * whoever sits there. The four seats at -195, -65, 65 and 195 are 130 apart, evenly about the
 * middle.
 */
const inCinema = (who: ReturnType<typeof person>, x: number) =>
  group({
    seat: picture(drawProp('planeSeat', { color: 'red' }), { stands: [x, ROW], scale: SEAT }),
    who: figure(who, seatIn('planeSeat', [x, ROW], who, SEAT)),
  });

/**
 * Used by the preview and by p2, so both show the same scene. The dog has to be in it and look
 * friendly: the fitting line is spoken to it, and it proves the line about having no dog wrong.
 */
const robbery = {
  thief: small(person('thief', { slots: { box: { icon: 'draw:safe', at: 'handRight', size: 130 } } }), -110),
  dog: picture(drawProp('dog', { mood: 'happy' }), { stands: [130, GROUND], size: 140 }),
};

/**
 * The steps hold no question, for the picture asks it. The level shows the child of img whose
 * index is curStep - 1, so step two shows p2; a new step needs its picture at the same place in
 * the group. Details rule out the other lines: the rose in his hand, the doctor's hammer, the
 * thief in the cinema. The card of 610 by 380 leaves 25 on each side of a 560 by 330 shot, and
 * both sit at [0, 120], so move them together.
 */
export default conversation({
  id: 28875,
  name: '看图配台词',
  title: '给老电影配对台词',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: {
    at: [0, 0],
    width: 700,
    of: {
      cinema0: picture(backdrop('room', 'night')),
      frame0: picture(drawUi('card', 610, 380)),
      shot0: shot('street', robbery, false),
    },
  },
  messageAt: [0, -230],
  bubbles: {},
  asks: '',
  replies: '',
  lines: {},
  closes: '401',
  column: 'wide',
  steps: [
    {
      replies: ['先转过来，让我看一眼', '戴上这枚戒指，就别再摘了', '糟糕，一着急忘了带花', '站了一天，腿都酸了'],
    },
    { replies: ['别送了，真的，到这儿就行', '白跑一趟', '还好，没养狗', '这猫怎么老跟着我'] },
    {
      replies: ['我好了', '大夫，您空着手，我就放心了', '别吵，再让我睡五分钟', '大夫呢，怎么还没人来'],
    },
    {
      replies: ['原来新娘有胡子，别叫醒新郎', '大家看得眼睛都瞪圆了', '小偷没来看，他还在逃呢', '可惜了，新郎没来'],
    },
  ],
  game: {
    cinema: picture(backdrop('room', 'night')),
    frame: picture(drawUi('card', 610, 380), { at: [0, 120] }),
    img: group(
      {
        p1: shot('park', {
          he: small(
            person('man', {
              wears: 'suit',
              pose: 'kneel',
              mood: 'love',
              slots: { rose: { icon: 'rose', at: 'handRight', size: 90 } },
            }),
            -90,
          ),
          she: small(person('woman', { wears: 'evening', view: 'back' }), 90),
        }),
        p2: shot('street', robbery),
        p3: shot('hospital', {
          doctor: small(
            person('doctor', {
              mood: 'happy',
              slots: { hammer: { icon: 'hammer', at: 'handRight', size: 170, grip: [0.84, 0.84], turn: 90 } },
            }),
            -110,
          ),
          man: small(person('man', { wears: 'pyjamas', mood: 'shocked' }), 120, 0.48),
        }),
        p4: shot('room', {
          a: inCinema(person('man', { wears: 'suit', pose: 'sit', mood: 'asleep' }), -195),
          b: inCinema(
            person('woman', {
              wears: 'evening',
              pose: 'sit',
              mood: 'asleep',
              slots: { beard: { look: 'moustache', color: 'black' } },
            }),
            -65,
          ),
          c: inCinema(person('thief', { pose: 'sit', mood: 'asleep' }), 65),
          d: inCinema(person('doctor', { pose: 'sit', mood: 'asleep' }), 195),
        }),
      },
      { at: [0, 120] },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
