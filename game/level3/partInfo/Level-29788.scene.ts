// Thirteen cats lie in a heap, and grandmother finds a job for each.
// When all are busy they look at her: it is time to open the tins.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, touched, trayScene } from './partInfo.scene.ts';

/**
 * A position, x before y, which worker takes apart in its parameter list.
 */
type XY = readonly [number, number];

/**
 * Shorthand for things that begin out of sight and come up during play, such as the cats at work,
 * the shelves behind the door and areas 10 to 13.
 */
const hidden = true;
/** A cat at work. */
const worker = (
  id: number,
  [x, y]: XY,
  motion: 'idle' | 'shake' | 'push' | 'eat' | 'hop' | 'dance' | 'stomp' | 'no',
  angle = 0,
) =>
  figure(
    animal('cat', {
      color: 'orange',
      mood: id % 2 ? 'smug' : 'happy',
      acts: { animation: motion, at_win2: { motion: 'still', mood: 'hungry' } },
    }),
    { at: [x, y], scale: 0.38, angle, hidden },
  );

/**
 * Spread into all thirteen steps, so that the lines have the cat's voice even in step 7, where who
 * names the grandmother's figure. It stands last in each step and would override a voice written
 * above it.
 */
const cat = { voice: 'boy' } as const;

/**
 * Step 7 has no figure made by worker, because its cat becomes part of her: a scarf in the cats'
 * orange and a cat face on her chest, both hidden at first. The digit in after_7, new_7 and at_7
 * is the step's id, so renumbering that step means renaming all three. The other two acts share
 * their names with the closing lines: she is happy at win, and shocked at win2, when the cat on
 * the rice sack tells her to open the tins.
 */
const grandma = person('oldWoman', {
  mood: 'angry',
  slots: {
    after_7: { look: 'scarf', color: 'orange', hidden },
    new_7: { icon: 'cat-face', at: 'chest', size: 80, dx: 0, dy: -12, hidden },
  },
  acts: {
    at_7: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'idle', mood: 'happy' },
    at_win2: { motion: 'scared', mood: 'shocked' },
  },
});
/**
 * Bored until the act for step 8, when the cat after_8 stamps at his shoulder and he nods with
 * joy. His place in game goes with the armchair's, so the two have to be moved together.
 */
const grandpa = person('oldMan', { pose: 'sit', mood: 'bored', acts: { at_8: { motion: 'nod', mood: 'joy' } } });
/**
 * Starts out crying; the act for step 3 turns that into clapping, while after_3 hops close by, at
 * x -225 against the baby's -300.
 */
const baby = person('baby', { mood: 'cry', acts: { at_3: { motion: 'clap', mood: 'joy' } } });

/**
 * The step ids tie the parts together: step 4 has its own drop area, its line, and as speaker
 * after_4, a hidden worker under game. The tray's count of 13 matches the thirteen steps, one cat
 * for each job. Areas 10 to 13 begin hidden because door and wardrobe must be opened first; open
 * and closed versions stand on the same spot, so that one can replace the other. Step 9 has two
 * halves: a cat brought to the radio becomes dance1Sk, and danceBox then has to be carried to
 * danceNode, where after_9 waits on the carpet.
 */
export default trayScene({
  id: 29788,
  name: '谁也别想闲着',
  title: '给每只猫找个活干',
  loses: { seconds: 180 },
  levelType: '搞笑',
  view: { at: [0, -590], width: 620 },
  bubbles: {
    talk1: { at: [0, 5], who: 'mainSk' },
    talk2: { at: [-10, -500], who: 'after_13', voice: 'boy' },
  },
  lines: {
    start: ['talk1', '十三只猫堆着睡，没一只干活的'],
    win: ['talk1', '都有活干了，我可算能歇会儿'],
    win2: ['talk2', '到点了，该你上班开罐头了'],
    dance: ['talk1', '跳得不错，上那边舞台去'],
  },
  vain: {
    danceNode: { brought: ['talk1', '会跳的才上台，它只会睡'] },
    shouyinji: {
      danceBox: ['talk1', '跳就好好跳，上那边台子去'],
      brought: ['talk1', '一只跳就够了，换个活'],
      else: ['talk1', '这曲子带劲，不跳可惜了'],
    },
    doorBox: { brought: ['talk1', '门没开，它才不会自己推'] },
    closetDoorBox: { brought: ['talk1', '柜门没开，它等人伺候呢'] },
  },
  tray: { what: 'icon:cat-face', count: 13, size: 104, heap: [0, -610] },
  steps: [
    {
      id: 1,
      tips: '拖动小猫到地上的水',
      area: [150, 110, { at: [215, -470] }],
      who: 'after_1',
      says: '肚皮拖地，拖完还能舔干',
      ...cat,
    },
    {
      id: 2,
      tips: '拖动小猫到毛线',
      area: [120, 110, { at: [-195, -470] }],
      who: 'after_2',
      says: '毛线交给我，保证越理越乱',
      ...cat,
    },
    {
      id: 3,
      tips: '拖动小猫到宝宝身边',
      area: [130, 160, { at: [-300, -310] }],
      says: '尾巴给你拽，一下一块钱',
      who: 'after_3',
      ...cat,
    },
    {
      id: 4,
      tips: '拖动小猫到停了的钟',
      area: [140, 140, { at: [-285, 190] }],
      who: 'after_4',
      says: '明早四点，我准时踩脸',
      ...cat,
    },
    {
      id: 5,
      tips: '拖动小猫到坏掉的灯',
      area: [150, 140, { at: [-70, 275] }],
      who: 'after_5',
      says: '灯坏了用我，眼睛能亮一宿',
      ...cat,
    },
    {
      id: 6,
      tips: '拖动小猫到脏碗',
      area: [130, 110, { at: [-300, -75] }],
      who: 'after_6',
      says: '舔过了，比洗的还亮',
      ...cat,
    },
    {
      id: 7,
      tips: '拖动小猫给奶奶',
      area: [130, 200, { at: [-20, -150] }],
      who: 'mainSk',
      says: '给你当围脖，还会打呼噜',
      ...cat,
    },
    {
      id: 8,
      tips: '拖动小猫到爷爷背后',
      area: [116, 200, { at: [132, -210] }],
      says: '踩肩一小时，收你两条鱼',
      who: 'after_8',
      ...cat,
    },
    {
      id: 9,
      tips: '拖动小猫到收音机，|拖动跳舞的猫到舞台',
      area: [130, 130, { at: [90, 280] }],
      speaks: [300, -260],
      who: 'after_9',
      says: '上台就得加钱',
      ...cat,
    },
    {
      id: 10,
      tips: '双击打开门，|拖动小猫到老鼠',
      area: [120, 104, { at: [-150, 20], hidden }],
      who: 'after_10',
      says: '谈好了，它搬去隔壁住',
      ...cat,
    },
    {
      id: 11,
      tips: '双击打开门，|拖动小猫到咸鱼',
      area: [120, 104, { at: [-150, -90], hidden }],
      who: 'after_11',
      says: '鱼我看着，一眼都不眨',
      ...cat,
    },
    {
      id: 12,
      tips: '双击打开衣柜，|拖动小猫到衣服',
      area: [180, 180, { at: [268, -35], hidden }],
      who: 'after_12',
      says: '衣服太素，我给加点毛',
      ...cat,
    },
    {
      id: 13,
      tips: '双击打开门，|拖动小猫到米袋',
      area: [120, 104, { at: [-150, -200], hidden }],
      who: 'after_13',
      says: '米袋当沙发，压得实',
      ...cat,
    },
  ],
  boxes: {
    closetDoorBox: touched([190, 300], { at: [268, -70] }),
    doorBox: touched([150, 340], { at: [-150, -85] }),
    danceBox: carried(undefined, { at: [90, 250], size: [110, 120], hidden }),
  },
  game: {
    room: picture(backdrop('room')),
    deng: picture(drawProp('ceilingLamp', { color: 'grey' }), { at: [-70, 300], size: 130 }),
    guang: picture('glow', { at: [-70, 200], size: 240, name: 'after_5', hidden }),
    after_5: worker(5, [-70, 262], 'idle', 180),
    zhong: picture('wallClock', { at: [-285, 190], size: 120 }),
    after_4: worker(4, [-285, 244], 'stomp'),
    ban: picture('wallShelf', { at: [90, 205], size: 190 }),
    shouyinji: picture('icon:radio', { at: [130, 255], size: 80 }),
    dance1Sk: worker(9, [70, 215], 'dance'),
    zhuozi: picture('nightstand', { stands: [-300, -265], size: 130 }),
    wan: picture('bowl', { stands: [-300, -137], size: 100 }),
    after_6: worker(6, [-335, -135], 'eat'),
    men1: group(
      {
        kong: picture(drawProp('door', { open: 1 }), { stands: [-150, -265], scale: 0.76 }),
        before_10: picture('icon:mouse', { at: [-150, 15], size: 84 }),
        ban1: picture('wallShelf', { at: [-150, -40], size: 120 }),
        yu: picture('icon:fish', { at: [-170, -85], size: 76 }),
        ban2: picture('wallShelf', { at: [-150, -140], size: 120 }),
        mi: picture('sack', { at: [-150, -205], size: 90 }),
      },
      { hidden },
    ),
    door: picture('door', { stands: [-150, -265], scale: 0.76 }),
    after_10: worker(10, [-150, -35], 'no'),
    after_11: worker(11, [-130, -135], 'idle'),
    after_13: worker(13, [-150, -200], 'idle'),
    closetDoor2: picture(drawProp('wardrobe', { open: 1 }), { stands: [268, -235], scale: 0.72, hidden }),
    closetDoor1: picture('wardrobe', { stands: [268, -235], scale: 0.72 }),
    after_12: worker(12, [318, -220], 'shake'),
    yizi: picture('armchair', { stands: [150, -400], size: 220 }),
    yeye: figure(grandpa, { at: [150, -425], scale: 0.7 }),
    after_8: worker(8, [205, -285], 'stomp'),
    mainSk: figure(grandma, { at: [-20, -440], scale: 0.82 }),
    baobao: figure(baby, { at: [-300, -410], scale: 0.6 }),
    after_3: worker(3, [-225, -415], 'hop'),
    wutai: picture('carpet', { at: [315, -385], size: 130 }),
    wutaiming: words('舞台', { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [315, -388] }),
    danceNode: area([130, 150], { at: [310, -340] }),
    after_9: worker(9, [315, -390], 'dance'),
    before_1: picture('puddle', { at: [215, -480], size: 150 }),
    after_1: worker(1, [215, -510], 'shake'),
    maoxian: picture('icon:yarn', { at: [-195, -475], size: 100 }),
    after_2: worker(2, [-245, -520], 'shake'),
  },
});
