// Parcels out of fairy tales, each with one star from its buyer. Customer service is friendly, and has very large teeth.

import { rect, repeat, star } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { type Actor, backdrop, figure, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [366, 134, 196];
const review = drawing(
  () => rect(0, 0, 354, 124, '#ffffff', 18) + repeat(5, i => star(128 + i * 30, 24, 12, i ? '#d9cfe2' : '#ffb02e')),
  () => ({ x: 0, y: 0, width: 354, height: 124 }),
);
const buyer = <const Id extends number>(id: Id, name: string, who: Actor, text: string, says: string) => {
  const [x, y] = [((id % 2) - 0.5) * -ACROSS, TOP - Math.floor((id - 1) / 2) * DOWN];
  return {
    text,
    id,
    name,
    icon: portrait(who),
    at: [x - 120, y] as const,
    size: 98,
    says: ['wolf', says] as const,
    tip: `拖动${name}到“${text}”`,
  };
};
const BUYERS = [
  buyer(
    1,
    '白雪公主',
    person('princess', { hair: 'bob', hairColor: 'black' }),
    '苹果咬一口，睡了七天',
    '亲，睡得香也是好评呀',
  ),
  buyer(2, '灰姑娘', person('poorGirl'), '鞋只来了一只，还是玻璃的', '亲，另一只在王子那呢'),
  buyer(3, '小猪', animal('pig'), '房子质量差，一吹就倒', '亲，是我吹的，力气大了点'),
  buyer(4, '皇帝', person('emperor'), '新衣服收到了，袋子是空的', '亲，聪明人都说看得见'),
  buyer(
    5,
    '阿拉丁',
    person('boy', { hair: 'topknot', wears: 'robe' }),
    '灯擦三下，出来个大叔',
    '亲，那是赠品，不退不换',
  ),
  buyer(6, '小美人鱼', person('mermaid'), '腿挺好，就是不会说话了', '亲，写差评也不用嘴嘛'),
  buyer(
    7,
    '匹诺曹',
    person('schoolboy', { slots: { n: { icon: 'draw:stick', at: 'face', size: 60 } } }),
    '非常满意，五星好评',
    '亲，您鼻子怎么越来越长',
  ),
  buyer(8, '渔夫', person('farmer'), '许了个愿，老婆嫌房子小', '亲，这个我们真管不了'),
] as const;

export default placing({
  id: 30663,
  name: '名著被玩坏了',
  title: '差评都是谁写的',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', offer: '复活恢复全部错误次数' },
  view: {
    at: [0, -330],
    width: 740,
    of: {
      buyer: figure(person('girl', { color: 'red', slots: { h: { look: 'beanieHat', color: 'red' } } }), {
        at: [200, -600],
        scale: 0.66,
      }),
    },
  },
  bubbles: {
    wolf: { at: [-88, -392], voice: 'woman' },
    girl: { at: [200, -322], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['wolf', '亲，我是客服外婆，啥事不满意'],
    win: ['girl', '我没收到货，我是小红帽'],
    win2: ['wolf', '亲，开下门，我给您送去'],
  },
  vain: { else: ['wolf', '亲，这条不是他写的哦'] },
  behind: {
    office: picture(backdrop('office')),
    reviews: group(
      Object.fromEntries(
        BUYERS.map(({ id, text, at: [x, y] }) => [
          `review${id}`,
          picture(
            review,
            { at: [x + 120, y] },
            { text: words(text.replace('，', '，\n'), { letters: 26 }, { at: [56, -16], size: [226, 76] }) },
          ),
        ]),
      ),
    ),
    wolfSk: figure(
      animal('wolf', {
        mood: 'happy',
        slots: { h: { look: 'headphones' } },
        acts: { at_win2: { motion: 'idle', mood: 'evil' } },
      }),
      { at: [-185, -530], scale: 0.6 },
    ),
    after_win: figure(
      person('girl', {
        color: 'red',
        slots: { h: { look: 'beanieHat', color: 'red' } },
        acts: { at_win2: { motion: 'still', mood: 'scared' } },
      }),
      { at: [200, -600], scale: 0.66, hidden: true },
    ),
  },
  cards: BUYERS,
});
