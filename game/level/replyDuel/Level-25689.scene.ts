// A couple quarrels who loves the other more, and neither wants to lose. Their neighbour upstairs
// has listened for an hour, and it has struck him like lightning: they hear it, and wonder. He has to top everything she has done for love.

import { line, path, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  AT_PEACE,
  BEATEN,
  backdrop,
  conversation,
  figure,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { ARGUES, BETWEEN, leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

const bolt = (x: number, y: number) => path(`M${x} ${y}l-32 46h22l-12 44 46-56h-24l18-34z`, '#ffd84a');
/** A storm behind the panes of the bedroom's window, as large as its frame. */
const storm = (...bolts: string[]) =>
  drawing(
    () =>
      repeat(4, i => {
        const [x, y, height] = [(i % 2) * 120, i > 1 ? 151 : 0, i > 1 ? 109 : 143];
        const drops = repeat(4, k => {
          const [left, low] = [x + 20 + k * 24, y + height - 14];
          return line(`${left + 8},${low - 26} ${left},${low}`, '#8fa3d8', 4);
        });
        return rect(x, y, 110, height, '#39406e') + drops;
      }) + bolts.join(''),
    () => ({ x: -12, y: -12, width: 254, height: 284 }),
  );
const WINDOW = { at: [160, 307], hidden: true } as const;

export default conversation({
  id: 25689,
  name: '吵架不能输',
  title: '证明你更爱她',
  levelType: '搞笑',
  view: PAIR,
  sounds: { once_4: { sound: 'thunder' }, once_501_1: { sound: 'thunder' }, once_lost: { sound: 'scratch' } },
  bubbles: {
    nan_talk: { ...leftTalk(), who: 'nan' },
    nv_talk: { ...rightTalk(), who: 'nv' },
    lin_talk: { at: [0, 205], who: 'after_win2' },
  },
  asks: 'nv_talk',
  replies: 'nan_talk',
  lines: {
    start: ['nv_talk', '我爱你多一点，不服来辩'],
    lose: ['nv_talk', '气得我头晕，以后碗都归你洗'],
    win: ['nv_talk', '好吧，你爱我多那么一丁点'],
    win2: ['lin_talk', '你俩太肉麻，把楼上的我雷着了'],
  },
  steps: [
    {
      asks: '我把最后一个鸡腿给你，你啃光了',
      replies: [
        ['皮给你了', '我把皮剥给你了，皮才是灵魂', '你，你居然懂我'],
        ['没舍得吃', '我没舍得吃，给你留着呢', '那你脚边的骨头，谁啃的'],
        ['骨头归你', '骨头归你，最有营养', '我又不是旺财'],
      ],
    },
    {
      asks: '我拍了你三百张，你一张没拍我',
      replies: [
        ['眼睛拍的', '我拿眼睛拍的，眨一下一张', '那你先别眨，我没洗脸'],
        ['我也拍了', '我也拍了三百张', '翻过了，三百张都是火锅'],
        ['内存满了', '想拍来着，内存满了', '满的都是你的游戏'],
      ],
    },
    {
      asks: '下雨我去送伞，还背你回家',
      replies: [
        ['伞我打的', '我在你背上，伞全打给你了', '怪不得，我一滴没淋着'],
        ['我背的你', '记错了，是我背的你', '我腰现在还疼呢'],
        ['我有雨衣', '其实我带了雨衣', '那你不早说'],
      ],
    },
    {
      asks: '这雷专劈楼上，上回我先捂的你耳朵',
      replies: [
        ['也捂你了', '我也捂了你的，捂到手麻', '怪不得，我当雷停了'],
        ['没打雷呀', '我没听见打雷呀', '我捂着的，你当然没听见'],
        ['我不怕雷', '没事，我不怕打雷', '那我白捂了'],
      ],
    },
    {
      asks: '我熬了三夜，为你学会红烧肉',
      replies: [
        ['我全吃了', '咸成那样，我还添了三碗饭', '真爱，咦，楼上又劈了一下'],
        ['我也熬了', '我也陪你熬了三夜', '陪我打呼噜，你看谁眼圈黑'],
        ['我妈会做', '我妈也会做，你不用学', '那你回你妈那儿吃'],
      ],
    },
    {
      asks: '那你说，我哪里最好看',
      replies: [
        ['黑眼圈', '黑眼圈，那是为我炖肉熬的', '呜，我不吵了'],
        ['眼睛', '眼睛最好看', '就夸一半，眼睛下面呢'],
        ['哪都好看', '哪都好看，挑不出来', '挑不出来，那就是没看'],
      ],
    },
  ],
  game: {
    bedroom: picture(backdrop('bedroom', 'night')),
    after_4: picture(storm(bolt(180, 16)), WINDOW),
    after_501_1: picture(storm(bolt(180, 16), bolt(92, 14)), WINDOW),
    after_win2: figure(
      person('man', {
        wears: 'pyjamas',
        color: 'grey',
        hair: 'messy',
        hairColor: 'black',
        mood: 'dizzy',
        slots: {
          soot: { look: 'dirty' },
          bolt: { ...STRUCK.bolt, hidden: false },
          pillow: { icon: 'draw:pillow', at: 'handLeft', size: 120 },
        },
        acts: { animation: { motion: 'shake', mood: 'dizzy' }, animation1: { motion: 'shake', mood: 'dizzy' } },
      }),
      BETWEEN,
    ),
    nan: figure(
      person('man', {
        wears: 'pyjamas',
        hair: 'messy',
        acts: { ...ARGUES, animation3: { motion: 'still', mood: 'shocked' } },
      }),
      ON_LEFT,
    ),
    gutou: picture('icon:bone', { at: [-50, -440], size: 64 }),
    nv: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        hair: 'bob',
        slots: { bags: { look: 'eyeBags' } },
        // Whoever argues so badly has her faint.
        acts: {
          ...ARGUES,
          animation3: AT_PEACE,
          animation4: BEATEN,
          while_wrong: { motion: 'handsOnHips', mood: 'angry' },
          at_lose: BEATEN,
          at_win2: BEATEN,
        },
      }),
      ON_RIGHT,
    ),
    hearts: hearts(3),
    after_lose: picture(drawProp('scratches', { color: 'cream' }), { at: [20, -150], size: 170, hidden: true }),
  },
});
