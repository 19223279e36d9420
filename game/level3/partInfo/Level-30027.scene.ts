// A heap of naughty children, and for each a job in which it is a talent. In the end their parents have to make an appointment.

import { type Layer, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene } from './partInfo.scene.ts';

/**
 * Shorthand for things that start out of sight: the children at work and the mother.
 */
const hidden = true;
type XY = readonly [number, number];
/**
 * Builds one child with `icon` in the right hand, the one clue to the job it fits. The children
 * differ in role, colour and icon but share their acts, so `atWork` can name `works` for any of
 * them. `satisfies Layer` checks the slot without widening its type.
 */
const kid = (
  role: 'boy' | 'girl',
  color: 'red' | 'teal' | 'yellow' | 'purple' | 'green' | 'orange' | 'sky' | 'pink',
  icon: string,
) =>
  person(role, {
    color,
    mood: 'smug',
    slots: { wu: { icon, at: 'handRight', size: 160 } satisfies Layer },
    acts: { animation: { motion: 'happy', mood: 'joy' }, works: { motion: 'handsOnHips', mood: 'smug' } },
  });
/**
 * The keys do double duty. `stacked` and `atWork` look a child up by the same key, so the one in
 * the heap and the one at its job look alike, and the boxes below use these names as well. `as
 * const` isn't needed for the keys but keeps the table read-only.
 */
const KIDS = {
  huabi: kid('girl', 'purple', 'crayon'),
  laba: kid('boy', 'red', 'megaphone'),
  jiandao: kid('girl', 'yellow', 'scissors'),
  chanzi: kid('boy', 'green', 'draw:shovel'),
  wenhao: kid('girl', 'sky', 'red-question-mark'),
  luosidao: kid('boy', 'orange', 'screwdriver'),
  huaban: kid('boy', 'teal', 'skateboard'),
  binggan: kid('girl', 'pink', 'cookie'),
} as const;
/**
 * The box gets no picture of its own (`undefined`), just a size; the child rides in it as the part
 * `ren`. Half the height of 150 is 75, so a shift of -80 puts the figure's origin at about the
 * lower edge of the box.
 */
const stacked = (who: keyof typeof KIDS, at: XY) =>
  carried(undefined, { at, size: [96, 150] }, { ren: figure(KIDS[who], { at: [0, -80], scale: 0.4 }) });
/**
 * A second, smaller copy of the child (0.34 against 0.4) that waits hidden at the job, already in
 * `works`. The number in its `after_` name is the step's id: huabi is step 1 and so stands at the
 * blackboard as `after_1`.
 */
const atWork = (who: keyof typeof KIDS, at: XY) => figure(KIDS[who], { at, scale: 0.34, hidden, starts: 'works' });

/**
 * Act names carry the key of a line: she covers her ears to begin with and calms down at `win2`,
 * her own answer that none of the children is idle. Rename a line and the act has to follow.
 */
const guard = person('policewoman', {
  mood: 'worried',
  acts: {
    animation: { motion: 'coverEars', mood: 'worried' },
    at_win2: { motion: 'still', mood: 'happy' },
    at_win3: 'still',
  },
});
/**
 * She is hidden until the level brings her in at the win, so her two acts belong to the two lines
 * she speaks then, `win` and `win4`.
 */
const mother = person('mother', {
  color: 'red',
  mood: 'worried',
  acts: { at_win: { motion: 'lookAround', mood: 'worried' }, at_win4: { motion: 'still', mood: 'shocked' } },
});

/**
 * Step ids 1 to 8 tie together the tips here, the `after_` figures and the ids in the level class.
 * The heap is built from the boxes' positions: four children at y -560, three at -450 shifted by
 * 50, half of the spacing of 100, and one at -340 over the middle, x 25. The rows are listed from
 * the bottom up, so that an upper child comes after those it sits on. `loses` is empty, as no
 * child does harm at the wrong job; a wrong drag gets the line under `vain`.
 */
export default partInfoScene({
  id: 30027,
  name: '熊孩子叠成山',
  title: '给八个熊孩子找活干',
  loses: {},
  levelType: '搞笑',
  view: { at: [0, -330], width: 750 },
  bubbles: {
    talk1: { at: [-290, -215], voice: 'woman' },
    talk2: { at: [250, -225], tail: 'right', voice: 'woman', mood: 'sad' },
    talk3: { at: [140, 130], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['talk1', '走丢的熊孩子，都叠我这了'],
    start2: ['talk1', '这么大本事，不上班可惜了'],
    win: ['talk2', '请问，我家孩子呢'],
    win2: ['talk1', '上班呢，一个都没闲着'],
    win3: ['talk3', '妈，找我先约时间'],
    win4: ['talk2', '那你几点下班，我接你回家写作业'],
  },
  vain: { else: ['talk1', '看看他手里拿的啥，再安排'] },
  steps: [
    { id: 1, tips: '拖动拿蜡笔的孩子到白板', says: ['talk1', '爱画墙的，城市归她刷了'] },
    { id: 2, tips: '拖动拿喇叭的孩子到消防车', says: ['talk1', '警报器坏了，他顶上，更响'] },
    { id: 3, tips: '拖动拿剪刀的孩子到大树', says: ['talk1', '给树剪了个光头，挺精神'] },
    { id: 4, tips: '拖动拿铲子的孩子到施工牌', says: ['talk1', '地铁提前三个月挖通'] },
    { id: 5, tips: '拖动爱问为什么的孩子到小偷', says: ['talk1', '问到第九个为什么，小偷全招了'] },
    { id: 6, tips: '拖动拿螺丝刀的孩子到旧汽车', says: ['talk1', '十分钟拆完，还多出来俩轮子'] },
    { id: 7, tips: '拖动踩滑板的孩子到快递', says: ['talk1', '按完门铃就跑，天生送快递'] },
    { id: 8, tips: '拖动啃饼干的孩子到面包摊', says: ['talk1', '新口味，先过她的嘴'] },
  ],
  game: {
    street: picture(backdrop('street')),
    tree: picture('tree', { stands: [-300, 76], scale: 0.62 }),
    ban: picture('blackboard', { at: [-80, 250], size: 190 }),
    che: picture('icon:fire-engine', { at: [135, 60], size: 170 }),
    tan: picture('stall', { stands: [300, 70], size: 180 }),
    pai: picture('icon:construction', { at: [-300, -90], size: 110 }),
    zei: figure(person('thief', { mood: 'smug', acts: { at_5: { motion: 'cry', mood: 'cry' } } }), {
      at: [-120, -170],
      scale: 0.45,
    }),
    jiuche: picture('car', { stands: [60, -185], size: 200 }),
    baoguo: picture('icon:package', { at: [300, -110], size: 110 }),
    after_1: atWork('huabi', [-80, 130]),
    after_2: atWork('laba', [135, 0]),
    after_3: atWork('jiandao', [-230, 0]),
    after_4: atWork('chanzi', [-240, -150]),
    after_5: atWork('wenhao', [-45, -185]),
    after_6: atWork('luosidao', [150, -200]),
    after_7: atWork('huaban', [250, -170]),
    after_8: atWork('binggan', [250, 70]),
    jingcha: figure(guard, { at: [-290, -600], scale: 0.7 }),
    muqin: figure(mother, { at: [250, -610], scale: 0.7, hidden }),
  },
  boxes: {
    huabi: stacked('huabi', [-125, -560]),
    laba: stacked('laba', [-25, -560]),
    jiandao: stacked('jiandao', [75, -560]),
    chanzi: stacked('chanzi', [175, -560]),
    wenhao: stacked('wenhao', [-75, -450]),
    luosidao: stacked('luosidao', [25, -450]),
    huaban: stacked('huaban', [125, -450]),
    binggan: stacked('binggan', [25, -340]),
  },
});
