// The swimming race is tomorrow, and the river is full of rubbish, rats and scrap. Whatever is at hand
// cleans it. Then it is so clean that somebody who lives there asks the swimmers to take off their shoes.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawUi, person } from '../../../art/index.ts';
import {
  backdrop,
  collage,
  figure,
  group,
  picture,
  portrait,
  SHOWS_COUNT,
  words,
} from '../../../workshop/kit/index.ts';
import { speedGateScene } from './speedGate.scene.ts';

/**
 * Shorthand for the options below. It keeps the tools out of her hand, the maid off the river and
 * the race off the screen until the game shows them.
 */
const hidden = true;
/** Where people stand at the lake. */
const PIER = -42;
/**
 * The side view runs in the lane, and the front view stands in the opening and in the lost scene,
 * where it starts with `worry`. Nearly every tool sits at `handRight`, so two shown together would
 * overlap: from wall 2 on, the class's `looks` hide both tools of the wall before, whichever was
 * picked. Wall 6 is different, as its third pick shows `che` and `dianci` together. The excavator
 * has z 95 and the magnet z 96, so the magnet lies in front of the shovel it hangs from.
 */
const woman = (view: 'side' | 'front') =>
  person('woman', {
    view,
    hair: 'ponytail',
    wears: 'overalls',
    shoes: 'boots',
    mood: 'happy',
    slots: {
      bianzi: { icon: 'draw:whip', at: 'handRight', size: 190, hidden },
      xichenqi: { icon: 'draw:vacuum', at: 'handRight', size: 190, hidden },
      mao: { icon: 'cat', at: 'handRight', size: 150, hidden },
      wang: { icon: 'draw:landingNet', at: 'handRight', size: 130, hidden },
      zuan: { icon: 'draw:drill', at: 'handRight', size: 190, hidden },
      saoba: { icon: 'broom', at: 'handRight', size: 190, hidden },
      xiangshui: { icon: 'draw:perfume', at: 'handRight', size: 100, hidden },
      xiaodu: { icon: 'draw:sprayBottle', at: 'handRight', size: 110, hidden },
      nvpu: { icon: 'draw:phone', at: 'handRight', size: 70, hidden },
      mingfan: { icon: 'salt', at: 'handRight', size: 90, hidden },
      che: { icon: 'draw:excavator', at: 'feet', size: 420, dy: -60, z: 95, hidden },
      citie: { icon: 'magnet', at: 'handRight', size: 130, hidden },
      // It hangs from the shovel.
      dianci: { icon: 'magnet', at: 'feet', size: 130, dx: 150, dy: -30, z: 96, hidden },
    },
    acts: { animation: 'run', rest: 'handsOnHips', worry: { motion: 'think', mood: 'worried' } },
  });
/**
 * One person for both endings. `yun` in the won scene keeps the happy mood, while `yun3` in the
 * lost scene starts with `sick`. They stand at the same place and scale, which lets the one bubble
 * `talkYun` serve both.
 */
const swimmer = person('athlete', { shoes: 'none', mood: 'happy', acts: { sick: { motion: 'shake', mood: 'sick' } } });
/**
 * The resident who has the last word after a win: `talkYu` hangs on this figure and speaks `win2`
 * in an old woman's voice, with the slippers `xie` lying beside it.
 */
const fish = animal('fish', { mood: 'bored' });

/**
 * A plain strip of sand. The bounds in the second function repeat the size of the rectangle, 900
 * by 66, and have to change with it. It is laid twice, at y 30 and y -210, one strip for each
 * height he can run at.
 */
const lane = drawing(
  () => rect(0, 0, 900, 66, '#e3cfa0', 12),
  () => ({ x: 0, y: 0, width: 900, height: 66 }),
);
/**
 * The stretch of river in the panel, which shows how far the cleaning has got. The two pale
 * streaks come after the blue base so that they are painted over it. At 690 wide it is 40 narrower
 * than the panel, and the dirt is spread over it from x -300 to x 300, roughly from left to right
 * in the order of the walls.
 */
const water = drawing(
  () => rect(0, 0, 690, 250, '#6cc3e6', 24) + rect(40, 60, 120, 8, '#c9f0fb', 4) + rect(470, 150, 150, 8, '#c9f0fb', 4),
  () => ({ x: 0, y: 0, width: 690, height: 250 }),
);

/**
 * Names carry the logic here. Each wall has two pieces of dirt, `dirty3_1` and `dirty3_2` for wall
 * 3, and the class builds these names from the step: a good pick hides both, a poor one just the
 * second. A new wall therefore needs its pair. The maid `after_5_1` lies inside three nested
 * groups, one for each pick of wall 6, since a node has a single name. `swimNode` waits hidden,
 * with `race` off to the right at x 540, until the class shows it and glides the swimmers across.
 * `both` at step 6 is pick 3, the good one there.
 */
export default speedGateScene({
  id: 27821,
  name: '这河能游泳吗',
  title: '比赛前把六种脏东西清掉',
  levelType: '搞笑',
  view: {
    at: [0, -60],
    width: 740,
    of: {
      lake: picture(backdrop('lake')),
      smell: picture('stinkCloud', { at: [210, 40], size: 200 }),
      rat: picture('icon:rat', { at: [120, -150], size: 150 }),
      shoe: picture('icon:mans-shoe', { at: [275, -120], size: 130 }),
      ren: figure(woman('front'), { at: [-170, -450], starts: 'worry' }),
    },
  },
  calls: '人',
  // The tip is set straight after 应, so the tips in `steps` have to be bare phrases that begin
  // with the verb. For step 3 this gives 您已操作失误，第3轮应使用冲击钻.
  errorTipOf: (step, tip) => `您已操作失误，第${step}轮应${tip}`,
  bubbles: {
    talkKai: { at: [-120, 196], who: 'ren' },
    talkRun: { at: [-110, 150], who: 'mainSk' },
    talkYun: { at: [-110, 196], who: ['yun3', 'yun'] },
    talkYu: { at: [190, -330], who: 'yu', tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    start: ['talkKai', '运动会举办了，选手们要在这里游泳比赛，我得整治一下'],
    start2: ['talkRun', '上下滑我，招越怪越灵，还能拼'],
    '1_1': ['talkRun', '一鞭子下去，少一个瓶子'],
    '1_2': ['talkRun', '所有垃圾都给吸起来'],
    '2_1': ['talkRun', '小猫咪给我赶走这些臭老鼠'],
    '2_2': ['talkRun', '这些臭老鼠就只能一只一只地捞起来了'],
    '3_1': ['talkRun', '对付水藻，我有妙招'],
    '3_2': ['talkRun', '这么多水藻，慢慢扫就行了'],
    '4_1': ['talkRun', '这里是巴厘，最不缺的就是香水'],
    '4_2': ['talkRun', '臭死了这河，消消毒吧'],
    '5_1': ['talkRun', '我家的仆人能把这河洗得干干净净的'],
    '5_2': ['talkRun', '用明矾可以沉淀杂质'],
    '6_1': ['talkRun', '把废铁都给挖起来'],
    '6_2': ['talkRun', '把废铁都吸起来'],
    '6_3': ['talkRun', '全部废铁都吸起来'],
    win: ['talkYun', '水真清，我都看见终点了'],
    win2: ['talkYu', '刚拖的地，进来换拖鞋'],
    lose: ['talkYun', '运动员们游一圈下来全吐了，你是干什么吃的'],
  },
  steps: [
    { right: ['鞭子', 'whip'], wrong: ['吸尘器', 'vacuum'], tip: '使用鞭子' },
    { right: ['猫', 'icon:cat'], wrong: ['捞网', 'landingNet'], tip: '使用猫' },
    { right: ['冲击钻', 'drill'], wrong: ['扫把', 'icon:broom'], tip: '使用冲击钻' },
    { right: ['香水', 'perfume'], wrong: ['消毒水', 'sprayBottle'], tip: '使用香水' },
    { right: ['女仆', portrait(person('maid', { mood: 'happy' }))], wrong: ['明矾', 'icon:salt'], tip: '使用女仆' },
    {
      right: ['挖机', 'excavator'],
      wrong: ['磁铁', 'icon:magnet'],
      both: ['电磁车', collage(['excavator', 0, 0, 200], ['icon:magnet', 95, 75, 130, -90])],
      tip: '将挖机和磁铁滑动到中间组合成电磁车，|使用电磁车',
    },
  ],
  opening: {
    lake: picture(backdrop('lake')),
    ping0: picture('bottle', { at: [160, -330], size: 50 }),
    xie0: picture('icon:mans-shoe', { at: [250, -420], size: 100 }),
    shu0: picture('icon:rat', { at: [90, -480], size: 110 }),
    chou0: picture('stinkCloud', { at: [200, -250], size: 190 }),
    ren: figure(woman('front'), { at: [-150, PIER], scale: 0.5, starts: 'worry' }),
  },
  ground: {
    meadow: picture(backdrop('meadow')),
    lane1: picture(lane, { at: [0, 30] }),
    lane2: picture(lane, { at: [0, -210] }),
  },
  scenery: [
    picture('tree', { stands: [-259, 190], scale: 0.5 }),
    picture('icon:house', { stands: [40, 100], size: 150 }),
    picture('fence', { stands: [260, 118], scale: 0.5 }),
    picture('tree', { stands: [470, 175], scale: 0.5 }),
    picture('bamboo', { stands: [690, 201], scale: 0.45 }),
    picture('stone', { stands: [-120, -76], scale: 0.4 }),
    picture('grass', { stands: [330, -94], scale: 0.5 }),
  ],
  runner: { mainSk: figure(woman('side'), { scale: 0.45 }) },
  beside: {
    panel: picture(drawUi('panel', 730, 400), { at: [0, -470] }),
    he: picture(water, { at: [0, -440] }),
    scoreLabel: words('', { letters: 40 }, { at: [0, -615], size: [400, 60], has: SHOWS_COUNT }),
    dirty1_1: picture('bottle', { at: [-300, -440], size: 46 }),
    dirty1_2: picture('icon:canned-food', { at: [-235, -380], size: 80 }),
    dirty2_1: picture('icon:rat', { at: [-190, -500], size: 90 }),
    dirty2_2: picture('icon:rat', { at: [-110, -390], size: 90 }),
    dirty3_1: picture('grass', { at: [-60, -500], size: 100 }),
    dirty3_2: picture('grass', { at: [10, -400], size: 110 }),
    dirty4_1: picture('stinkCloud', { at: [70, -500], size: 110 }),
    dirty4_2: picture('stinkCloud', { at: [120, -390], size: 110 }),
    dirty5_1: picture('stain', { at: [180, -500], size: 100 }),
    dirty5_2: picture('stain', { at: [225, -400], size: 110 }),
    dirty6_1: picture('icon:gear', { at: [270, -500], size: 90 }),
    dirty6_2: picture('icon:bicycle', { at: [300, -380], size: 100 }),
    before_6_1: group({
      before_6_2: group({
        before_6_3: group({
          after_5_1: figure(
            person('maid', {
              slots: { tuo: { icon: 'draw:mop', at: 'handRight', size: 200 } },
              acts: { animation: { motion: 'wipe', mood: 'happy' } },
            }),
            { at: [190, -560], scale: 0.4, hidden },
          ),
        }),
      }),
    }),
    swimNode: group(
      {
        lake4: picture(backdrop('lakeside')),
        race: group(
          {
            one: picture('icon:man-swimming', { at: [0, 0], size: 110 }),
            two: picture('icon:woman-swimming', { at: [-90, -65], size: 125 }),
            three: picture('icon:man-swimming', { at: [20, -135], size: 140 }),
          },
          { at: [540, 0] },
        ),
      },
      { hidden },
    ),
  },
  won: {
    lake2: picture(backdrop('lake')),
    yun: figure(swimmer, { at: [-140, PIER], scale: 0.5 }),
    yu: figure(fish, { at: [180, -560], scale: 1.1 }),
    xie: picture('slippers', { at: [20, -560], size: 120 }),
  },
  lost: {
    lake3: picture(backdrop('lake', 'evening')),
    chou3: picture('stinkCloud', { at: [-120, -300], size: 190 }),
    zang3: picture('stain', { at: [130, -420], size: 150 }),
    yun3: figure(swimmer, { at: [-140, PIER], scale: 0.5, starts: 'sick' }),
    ren3: figure(woman('front'), { at: [90, PIER], scale: 0.5, starts: 'worry' }),
  },
});
