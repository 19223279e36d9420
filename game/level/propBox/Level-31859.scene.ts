// A couple has wrapped each other's present in five layers, out of revenge for last year. In the middle of each lies the same note.

import { type PropName, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
/** From outside in, each smaller than the last. */
const LAYERS = ['crate', 'safe', 'iceBlock', 'gift', 'icon:red-envelope'] as const satisfies readonly (
  | PropName
  | `icon:${string}`
)[];
const SIZES = [188, 160, 130, 105, 80];
/** His layers are opened by the odd steps, hers by the even ones. The inner ones lie behind the outer ones. */
const parcel = (x: number, first: 1 | 2) =>
  group(
    Object.fromEntries(
      LAYERS.map((what, i) => [
        `before_${first + 2 * i}`,
        picture(what, { stands: [x, -340], size: [SIZES[i]!, SIZES[i]!] }),
      ]).reverse(),
    ),
  );

const READS = { motion: 'still', mood: 'shocked', shows: ['note'] } as const;
const giver = (who: 'man' | 'woman', id: 'l' | 'r') =>
  person(who, {
    ...(who === 'man' ? { wears: 'hoodie', color: 'teal' } : { wears: 'sundress', color: 'orange' }),
    mood: 'happy',
    slots: { note: { icon: 'draw:exerciseBook', at: 'handRight', size: 90, hidden } },
    acts: {
      animation: { motion: 'idle', mood: 'happy' },
      while: { motion: 'clap', mood: 'joy' },
      at_win: id === 'l' ? READS : 'idle',
      at_win2: id === 'r' ? READS : 'still',
      at_win3: { motion: 'laugh', mood: 'joy' },
    },
  });

export default propBoxScene({
  id: 31859,
  name: '拆到啥都不剩',
  title: '轮流拆完两份礼物',
  loses: {},
  levelType: '搞笑',
  counts: true,
  view: {
    at: [0, -15],
    width: 740,
    of: {
      room: picture(backdrop('livingRoom', 'festive')),
      man: figure(giver('man', 'l'), { at: [-250, -325], scale: 0.9 }),
      woman: figure(giver('woman', 'r'), { at: [250, -325], scale: 0.9 }),
      his: picture('safe', { stands: [-75, -185], size: 140 }),
      hers: picture('gift', { stands: [75, -185], size: 140 }),
    },
  },
  bubbles: { talk1: { at: [-220, 195], voice: 'man' }, talk2: { at: [220, 195], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['talk1', '纪念日快乐，我给你包了五层'],
    start2: ['talk2', '巧了，我也包了五层，你先拆'],
    inside: ['talk1', '外面那层还没拆呢'],
    not_2: ['talk1', '别急，先拆我的'],
    not_3: ['talk2', '该我拆了，你排队'],
    not_4: ['talk1', '该我了，一人一层'],
    not_5: ['talk2', '轮到我了，别抢'],
    not_6: ['talk1', '先让我化完这个冰'],
    not_7: ['talk2', '我的冰还冻着呢'],
    not_8: ['talk1', '我先剪，你看着'],
    not_9: ['talk2', '等我这层剪开'],
    not_10: ['talk1', '一起看多没意思，我先'],
    win: ['talk1', '就一张纸条，明年一定'],
    win2: ['talk2', '我这张也是，明年一定'],
    win3: ['talk1', '这算不算心有灵犀'],
  },
  vain: { else: ['talk1', '这个拆不开，看看外面包的啥'] },
  steps: [
    { id: 1, tips: '拖动锤子到左边的木箱', says: ['talk1', '木箱？你从哪弄的'] },
    { id: 2, tips: '拖动锤子到右边的木箱', says: ['talk2', '跟你一个工地呗'] },
    { id: 3, tips: '拖动钥匙到左边的保险箱', says: ['talk1', '密码是你生日，还好没猜'] },
    { id: 4, tips: '拖动钥匙到右边的保险箱', says: ['talk2', '一把钥匙开两个，便宜货吧'] },
    { id: 5, tips: '拖动吹风筒到左边的冰块', says: ['talk1', '还冻上了，你真上心'] },
    { id: 6, tips: '拖动吹风筒到右边的冰块', says: ['talk2', '我手都冻红了，值'] },
    { id: 7, tips: '拖动剪刀到左边的礼盒', says: ['talk1', '总算像个礼物了'] },
    { id: 8, tips: '拖动剪刀到右边的礼盒', says: ['talk2', '这蝴蝶结，我学了一晚上'] },
    { id: 9, tips: '点击左边的红包', says: ['talk1', '红包！薄薄的，是支票吧'] },
    { id: 10, tips: '点击右边的红包', says: ['talk2', '我这个也薄，更值钱'] },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'festive')),
    manSk: figure(giver('man', 'l'), { at: [-272, -325], scale: 0.9 }),
    womanSk: figure(giver('woman', 'r'), { at: [272, -325], scale: 0.9 }),
    left: parcel(-95, 1),
    right: parcel(100, 2),
    area_l: area([190, 290], { at: [-95, -200] }),
    area_r: area([190, 290], { at: [100, -200] }),
    clickBox_9: touched([170, 190], { at: [-95, -260] }),
    clickBox_10: touched([170, 190], { at: [100, -260] }),
    list: onTwoShelves({
      dryer: ['hairDryer', '吹风筒'],
      hammer: ['icon:hammer', '锤子'],
      scissors: ['icon:scissors', '剪刀'],
      key: ['icon:key', '钥匙'],
    }),
  },
});
