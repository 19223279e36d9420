// A consort's wardrobe in a heap. Every robe is for something that she never does. The emperor's was in the wash with the red one.

import { rect } from '../../../art/draw.ts';
import { drawing, outfit, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [146, 262, 116];
const chest = drawing(
  () =>
    rect(0, 0, 744, 540, '#8c2f2f', 20) +
    rect(12, 12, 720, 516, '#fbe9cf', 12) +
    rect(12, 266, 720, 12, '#8c2f2f') +
    rect(24, 26, 696, 6, '#e2b84a', 3) +
    rect(24, 290, 696, 6, '#e2b84a', 3),
  () => ({ x: 0, y: 0, width: 744, height: 540 }),
);
const robe = <const Id extends number>(
  id: Id,
  name: string,
  icon: Art | PropName,
  use: string,
  says: string,
  full = icon,
) => {
  const [x, y] = [(((id - 1) % 5) - 2) * ACROSS, TOP - Math.floor((id - 1) / 5) * DOWN];
  return {
    use,
    id,
    name,
    icon,
    full,
    at: [x, y - 4] as const,
    size: 152,
    shape: true as const,
    says: [id === 10 ? 'emperor' : 'maid', says] as const,
    tip: `拖动${name}到“${use}”`,
  };
};
const ROBES = [
  robe(1, '黑衣裳', outfit('burglar', { color: 'black' }), '半夜翻墙', '娘娘说，她从不半夜翻墙'),
  robe(2, '白衣裳', outfit('evening', { color: 'white' }), '装鬼吓人', '上回吓跑的，是来送点心的'),
  robe(3, '盔甲', outfit('soldier', { color: '#a7b1bf' }), '找贵妃吵架', '骂不过，起码扛得住'),
  robe(4, '大袖子', outfit('palace', { color: 'orange' }), '宴席上藏点心', '左边能装六只鸡腿，右边装汤'),
  robe(5, '睡衣', outfit('pyjamas'), '装病不请安', '太医来过，说病得挺香'),
  robe(6, '破衣裳', outfit('rags'), '跟皇上哭穷', '这补丁，还是请人绣的'),
  robe(7, '太监服', outfit('scholar', { color: 'navy' }), '溜出宫逛街', '胡子她也有一副'),
  robe(8, '绿裙子', outfit('sundress', { color: 'green' }), '花园捉迷藏', '找了三天，她在树上睡着了'),
  robe(9, '红裙子', outfit('wedding', { color: 'red' }), '皇上真来了', '这件掉色，娘娘洗一回哭一回'),
  robe(10, '龙袍', outfit('emperor', { color: '#ff9ec2' }), '皇上等着穿', '朕的龙袍，咋是粉的'),
] as const;

export default placing({
  id: 26756,
  name: '后宫衣橱大乱',
  title: '理好娘娘的衣橱',
  levelType: '搞笑',
  view: { at: [0, -330], width: 700 },
  bubbles: {
    maid: { at: [-215, -318], voice: 'woman' },
    consort: { at: [0, -318], voice: 'woman' },
    emperor: { at: [225, -318], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['consort', '快收拾，皇上来拿龙袍了'],
    win: ['consort', '跟臣妾的红裙子，一块洗的'],
    win2: ['emperor', '传旨，明天上朝都穿粉的'],
  },
  hints: { letters: 24 },
  vain: { else: ['maid', '娘娘穿这个去，会露馅'] },
  behind: {
    room: picture(backdrop('palace', 'evening')),
    chest: picture(chest, { at: [0, -10] }),
    uses: group(
      Object.fromEntries(
        ROBES.map(({ id, use, at: [x, y] }) => [
          `use${id}`,
          words(use, { letters: 23, color: '#8c2f2f' }, { at: [x, y - 92], size: [142, 30] }),
        ]),
      ),
    ),
    maidSk: figure(person('servant'), { at: [-225, -610], scale: 0.56 }),
    consortSk: figure(person('consort', { mood: 'worried', acts: { at_10: { motion: 'idle', mood: 'shy' } } }), {
      at: [0, -610],
      scale: 0.56,
    }),
    before_10: group({
      bare: figure(
        person('emperor', { wears: 'nothing', mood: 'bored', slots: { b: { look: 'blanket', color: 'gold' } } }),
        { at: [230, -610], scale: 0.56 },
      ),
    }),
    after_10: figure(
      person('emperor', {
        color: '#ff9ec2',
        mood: 'shocked',
        acts: { at_win2: { motion: 'handsOnHips', mood: 'smug' } },
      }),
      { at: [230, -610], scale: 0.56, hidden: true },
    ),
  },
  cards: ROBES,
});
