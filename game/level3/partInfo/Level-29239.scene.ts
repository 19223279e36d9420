// A consort sips the emperor's milk tea whenever he looks away. It is rather bitter, and he is grateful to her.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * The front line, 225 below STAND; y grows upwards, so the lower number is nearer to the viewer.
 * The maid and the things on the ground take their height from it. The plate's box is FLOOR + 140
 * = -510, to lie over the plate in her hand, so it moves along with her.
 */
const FLOOR = -650;
/**
 * Emperor and consort stand here, and the table (-450) and the cup (-373) are reckoned from it.
 * `mainNode`, the place where things are handed to him, has its own fixed height of -210 and
 * doesn't follow: change both together.
 */
const STAND = -425;
/**
 * Written as a shorthand property, so the name of this constant is also the key that the kit
 * reads; renaming it would change the key in each place. What bears it starts out of sight, such
 * as the open gate in `while_8`, which belongs to step 8.
 */
const hidden = true;

/**
 * The number in `while_N` is the id of the step that draws his attention, so a renumbered step
 * needs its act renumbered too: step 3 brings him the plate and `while_3` shows it, step 7 the
 * leg, step 9 the scroll. Plate and scroll share his left hand, leg and tea his right, and no act
 * shows two things in one hand. `while_11` and `at_lose` show the same robe and cup, so that he
 * doesn't let go of them between the mistake and the lost ending.
 */
const emperor = person('emperor', {
  mood: 'smug',
  slots: {
    plate: { icon: 'draw:plate', at: 'handLeft', size: 120, hidden },
    leg: { icon: 'poultry-leg', at: 'handRight', size: 120, hidden },
    book: { icon: 'scroll', at: 'handLeft', size: 130, hidden },
    robe: { look: 'cape', color: 'purple', hidden },
    tea: { icon: 'bubble-tea', at: 'handRight', size: 120, hidden },
  },
  acts: {
    while: 'lookAround',
    while_start: { motion: 'drink', mood: 'joy', shows: ['tea'] },
    while_1: { motion: 'point', mood: 'shocked' },
    while_2: { motion: 'shake', mood: 'cold' },
    while_3: { motion: 'idle', mood: 'sad', shows: ['plate'] },
    while_4: { motion: 'scared', mood: 'scared' },
    while_5: { motion: 'argue', mood: 'angry' },
    while_6: { motion: 'coverEars', mood: 'bored' },
    while_7: { motion: 'eat', mood: 'joy', shows: ['leg'] },
    while_8: { motion: 'sneak', mood: 'scared' },
    while_9: { motion: 'idle', mood: 'dizzy', shows: ['book'] },
    while_10: { motion: 'dance', mood: 'joy' },
    while_11: { motion: 'hugSelf', mood: 'sleepy', shows: ['robe', 'tea'] },
    at_lose: { motion: 'hugSelf', mood: 'angry', shows: ['robe', 'tea'] },
    at_win: { motion: 'bow', mood: 'joy' },
    at_win3: { motion: 'drink', mood: 'love', shows: ['tea'] },
  },
});
/**
 * `next` is her sip, the answer to each successful distraction, and goes with the `next` line of a
 * step. Her cup has the same icon and size as his, since it is meant to be the same cup passing
 * from hand to hand.
 */
const consort = person('consort', {
  mood: 'shy',
  slots: { tea: { icon: 'bubble-tea', at: 'handRight', size: 120, hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'shy' },
    next: { motion: 'drink', mood: 'smug', shows: ['tea'] },
    at_lose: { motion: 'scared', mood: 'shocked' },
    at_win: { motion: 'idle', mood: 'shocked' },
    at_win2: { motion: 'handsOnHips', mood: 'sick' },
    at_win3: { motion: 'argue', mood: 'angry' },
  },
});
/**
 * His one act belongs to step 5. The figure itself isn't what the player holds down: that is
 * `human2Node`, a separate touch area laid over him by its own coordinates, so moving him means
 * moving that as well.
 */
const guard = person('man', {
  wears: 'scholar',
  hair: 'topknot',
  hairColor: 'black',
  color: 'navy',
  mood: 'bored',
  acts: { while_5: { motion: 'dance', mood: 'joy' } },
});
/** She has emptied the plate herself. */
const maid = person('servant', {
  mood: 'shy',
  slots: { paizi: { icon: 'draw:plate', at: 'handRight', size: 170 } },
});
/**
 * `tea` here is the key of the part in the figure below, not a slot of a person. One object serves
 * four cues, and `as const` keeps the key a literal instead of any string.
 */
const away = { hides: ['tea'] } as const;
/**
 * The cup on the table has to vanish whenever somebody holds it, or two would be seen. At
 * `while_start` and `while_11` the emperor has it, at `next` the consort. At `at_win` it goes
 * although nobody shows it yet: he says that it was in his sleeve and drinks from it at `at_win3`.
 * An act that newly shows `tea` on a person needs its cue here too.
 */
const tea = moving(
  { tea: 'icon:bubble-tea' },
  { animation: 'still', while_start: away, next: away, while_11: away, at_win: away },
);
/**
 * One beat shared by the glow, the wind and the notes; a change of size or speed reaches all
 * three.
 */
const blows = component('NodeAnimation', { motion: 'beat', size: 9, seconds: 1 });

/**
 * Used for the closed gate in `doorBox` and for the open one in `while_8`. Both need the same spot
 * and size, or the gate would jump when it opens.
 */
const PALACE_GATE = { stands: [20, -235], size: 200 } as const;

/**
 * The keys under `boxes` have to agree with those in the level class, which holds the gesture and
 * step id for each. The `next` lines are ordered by sip, not by distraction: the class replaces
 * the line asked for by the one numbered with the count of completed steps. If the clock (6) is
 * the one step completed, `6_2` becomes `1_2`, and she speaks of her first sip. Step 11 has no
 * `next`, as the cloak earns no sip. `plateBox` has no picture because the plate seen there is the
 * maid's `paizi` slot.
 */
export default partInfoScene({
  id: 29239,
  name: '偷喝皇上的奶茶',
  title: '引开皇上，偷喝十口奶茶',
  levelType: '动脑',
  view: { at: [0, -112], width: 750 },
  sounds: { once_6: { sound: 'bell' }, bgm_10: { music: 'party' } },
  bubbles: {
    talk1: { at: [-140, 25], who: 'nanSk' },
    talk2: { at: [230, 10], who: 'nvSk', tail: 'right' },
  },
  lines: {
    start: ['talk2', '皇上的奶茶好香，快帮我喝一口', 2.5],
    lose: ['talk1', '谁在舔朕的吸管'],
    win: ['talk1', '爱妃替朕喝完药了，真贴心'],
    win2: ['talk2', '难怪，我舌头麻到现在'],
    win3: ['talk1', '奶茶呀，朕一直揣袖子里'],
    tea: ['talk1', '爱妃，手往哪儿伸呢'],
    consort: ['talk2', '别给我，把皇上引开呀'],
    warn_clothBox: ['talk2', '他一暖和，就抱着奶茶不撒手'],
  },
  vain: { teaSk: 'tea', nvSk: { clothBox: 'warn_clothBox', brought: 'consort' } },
  steps: [
    { id: 1, tips: '下滑灯笼的绳子', says: ['talk1', '灯笼怎么自己亮了'], next: ['talk2', '第一口，咦，有点苦'] },
    { id: 2, tips: '长按空调', says: ['talk1', '好冷，谁把夏天关了'], next: ['talk2', '苦完了，还是苦'] },
    {
      id: 3,
      tips: '拖动宫女的空盘子给皇上',
      says: ['talk1', '朕的点心呢，盘子这么干净'],
      next: ['talk2', '这是忘了放糖吧'],
    },
    { id: 4, tips: '点击开关', says: ['talk1', '天怎么黑了，朕害怕'], next: ['talk2', '没奶味，是不是没摇匀'] },
    { id: 5, tips: '长按侍卫', says: ['talk1', '侍卫你扭什么，站直'], next: ['talk2', '这珍珠，嚼着像药丸'] },
    { id: 6, tips: '双击挂钟', says: ['talk1', '该上朝了，朕没听见'], next: ['talk2', '喝快了，舌头有点麻'] },
    { id: 7, tips: '拖动鸡腿给皇上', says: ['talk1', '鸡腿，朕先陪陪它'], next: ['talk2', '越喝越精神'] },
    { id: 8, tips: '双击大门', says: ['talk1', '太后来了，就说朕不在'], next: ['talk2', '喝到这儿，鼻子都通了'] },
    { id: 9, tips: '拖动奏折给皇上', says: ['talk1', '又是奏折，朕头疼'], next: ['talk2', '应该是凉茶口味'] },
    { id: 10, tips: '长按音响', says: ['talk1', '这曲子好，朕扭两下'], next: ['talk2', '最后一口，怎么有股树根味'] },
    { id: 11, says: ['talk1', '真暖和，朕抱着奶茶睡会儿'], errorTips: '您已操作失误，不能拖动披风给皇上' },
  ],
  game: {
    palace: picture(backdrop('palace')),
    while_1: picture('glow', { at: [-130, 215], size: 210, hidden, has: [blows] }),
    lantern: picture('icon:red-paper-lantern', { at: [-130, 215], size: 120 }),
    rope: picture('rope', { at: [-130, 120], size: [24, 90] }),
    while_2: picture('wind', { at: [40, 235], size: 170, hidden, has: [blows] }),
    guardSk: figure(guard, { at: [-288, -250], scale: 0.62 }),
    nanSk: figure(emperor, { at: [-150, STAND], scale: 0.84 }),
    table: picture('roundTable', { stands: [55, STAND - 25], size: 170 }),
    teaSk: figure(tea, { at: [55, STAND + 52], scale: 1.25 }),
    nvSk: figure(consort, { at: [235, STAND], scale: 0.8 }),
    human4Sk: figure(maid, { at: [-310, FLOOR], scale: 0.62 }),
    mainNode: area([230, 440], { at: [-150, -210] }),
    while_10: picture('notes', { at: [290, -390], size: 120, hidden, has: [blows] }),
    after_lose: group({ mark: picture('exclamation', { at: [-45, 55], size: 80 }) }, { hidden }),
  },
  boxes: {
    doorBox: touched('palaceGate', PALACE_GATE),
    while_8: group(
      {
        open: picture(drawProp('palaceGate', { open: 1 }), PALACE_GATE),
        dowager: figure(person('oldWoman', { wears: 'palace', color: 'purple', mood: 'angry' }), {
          at: [20, -240],
          scale: 0.36,
        }),
      },
      { hidden },
    ),
    lineBox: touched([100, 220], { at: [-130, 170] }),
    airConditionerNode: touched('airConditioner', { at: [70, 340], scale: 0.62 }),
    clockBox: touched('wallClock', { at: [285, 165], size: 120 }),
    human2Node: touched([110, 310], { at: [-320, -90] }),
    switchBox: touched('lightSwitch', { at: [-300, 130], size: 84 }),
    phonographNode: touched('loudspeaker', { stands: [310, FLOOR], size: 105 }),
    plateBox: carried(undefined, { at: [-250, FLOOR + 140], size: [120, 100] }),
    foodBox: carried('icon:poultry-leg', { stands: [-140, FLOOR], size: 100 }),
    bookBox: carried('icon:scroll', { stands: [-35, FLOOR], size: 100 }),
    clothBox: carried('cloak', { stands: [130, FLOOR], size: 120 }),
    while_4: group({ dark: picture('sheet', { size: [1200, 1800], tint: '#1c1426', opacity: 170 }) }, { hidden }),
  },
});
