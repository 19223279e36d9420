import { drawUi, person } from '../../../art/index.ts';
import { block, say, screen } from '../../../workshop/kit/interface.ts';
import { component, group, picture } from '../../../workshop/kit/scene.ts';

const { act, popup } = screen('popup_ratingView');

const star = (number: number) =>
  group(
    {
      star1: picture(drawUi('star', false, 44), { at: [0, 0] }),
      star2: picture(drawUi('star', true, 44), { at: [0, 0], opacity: 0 }),
    },
    {
      at: [(number - 3) * 102, 0],
      size: [96, 100],
      has: [
        component('Button', {
          zoom: 0.9,
          clicks: [{ component: 'popup_ratingView', handler: 'btnClick_star', data: `${number}` }],
        }),
      ],
    },
  );

export default popup({
  title: '好玩吗',
  close: 'btnClick_close',
  guests: [{ who: person('girl', { mood: 'love', acts: { animation: 'clap' } }), scale: 1.1, waist: 420 }],
  blocks: [
    say('lbAsk', '给我们打个分吧'),
    block(100, { layoutNode: group({ a: star(1), b: star(2), c: star(3), d: star(4), e: star(5) }) }),
    act('btnRatingOK', 'primary', '评价', 'btnClick_ratingOK'),
  ],
});
