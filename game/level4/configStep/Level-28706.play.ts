/*
 * Plays the seven rounds by naming the villain's line in each, in the order of the pair ids;
 * rounds 5, 6 and 7 need moves of their own.
 */
import type scene from './Level-28706.scene.ts';
import { pickPlays } from './pairTest.play.ts';

export const { win, lose } = pickPlays<typeof scene>(
  [
    '谢谢，谢谢，请坐',
    '别拦我，就按一下，一下',
    '我等你很久了，坐',
    '没有啊，我刚才一动没动',
    '我可没想给她画胡子，真没想',
    '哈，哈哈，哈哈哈哈哈',
    '天黑了，终于轮到我出场了',
  ],
  {
    // The poster is behind the key, so the chest has to be opened before thing_5 can be dragged.
    5: async player => {
      await player.drag('key', 'chest');
      await player.drag('thing_5', 'both');
    },
    // The cloth has to go up first, since the joke book is behind it.
    6: async player => {
      await player.swipe('cloth', 'up');
      await player.drag('thing_6', 'both');
    },
    // The switch is thrown where it hangs: pair 7 is set to 'down', so nothing is dragged to the
    // two.
    7: player => player.swipe('old_7', 'down'),
  },
);
