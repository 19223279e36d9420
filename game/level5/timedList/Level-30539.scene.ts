// An aunt at the market tells the classics as if they had happened next door. Her friend wants to know the house number.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [TOP, ROW] = [224, 65];
const strip = (colour: string) =>
  drawing(
    () => rect(0, 0, 724, 58, colour, 14),
    () => ({ x: 0, y: 0, width: 724, height: 58 }),
  );

const classic = <const Id extends number>(id: Id, name: string, icon: PropName, gossip: string, says: string) => ({
  gossip,
  id,
  name,
  icon,
  at: [-322, TOP - (id - 1) * ROW] as const,
  size: 54,
  says: ['aunt', says] as const,
  tip: `拖动${name}到第${id}行`,
});
const CLASSICS = [
  classic(1, '西游记', 'icon:monkey', '四个人出差十四年，路费没报', '领导还是骑着马去的'),
  classic(2, '三国演义', 'icon:crossed-swords', '三兄弟合伙开公司，没干过隔壁', '隔壁也没干过，便宜了老会计'),
  classic(3, '水浒传', 'icon:mountain', '一百零八个人不上班，上山了', '饭量大得呀，天天大碗喝'),
  classic(4, '白蛇传', 'icon:snake', '那谁媳妇，喝口酒就现原形', '她老公卖药的，自己先吓晕了'),
  classic(5, '梁祝', 'icon:butterfly', '同桌三年，没看出人家是姑娘', '近视嘛，又不肯配眼镜'),
  classic(6, '愚公移山', 'icon:hammer-and-pick', '家门口有座山，不搬家，搬山', '劝过他买房，他不听'),
  classic(7, '牛郎织女', 'icon:ox', '两口子异地，一年见一回', '还得靠一群鸟给搭桥'),
  classic(8, '皇帝的新装', 'icon:crown', '没穿衣服上街，还挥手', '全街就一个娃说了实话'),
] as const;

export default placing({
  id: 30539,
  name: '用大白话讲名著',
  title: '将全部的作品归位',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', seconds: 120, offer: '复活恢复全部错误次数' },
  view: { at: [0, -330], width: 740 },
  bubbles: {
    aunt: { at: [-100, -396], voice: 'oldWoman' },
    friend: { at: [190, -308], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['aunt', '跟你说个事，你别往外传'],
    late: ['friend', '先走了，我锅里还炖着呢'],
    win: ['friend', '这些人住几号楼，我咋不认识'],
    win2: ['aunt', '书上那栋'],
  },
  vain: { else: ['aunt', '那是另一家的事'] },
  behind: {
    market: picture(backdrop('shop')),
    rows: group(
      Object.fromEntries(
        CLASSICS.map(({ id, gossip }) => [
          `row${id}`,
          picture(
            strip(id % 2 ? '#ffffff' : '#ffeed2'),
            { at: [0, TOP - (id - 1) * ROW] },
            {
              gossip: words(gossip, { letters: 31, align: 'left' }, { at: [42, 0], size: [612, 44] }),
            },
          ),
        ]),
      ),
    ),
    auntSk: figure(
      person('oldWoman', { mood: 'smug', slots: { b: { icon: 'leafy-green', at: 'handRight', size: 130 } } }),
      { at: [-180, -640], scale: 0.68 },
    ),
    friendSk: figure(person('mother', { mood: 'shocked', acts: { at_win: { motion: 'think', mood: 'neutral' } } }), {
      at: [190, -640],
      scale: 0.64,
    }),
  },
  cards: CLASSICS,
});
