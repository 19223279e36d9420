// An immortal has fasted for a thousand years and can't swallow any more. Whatever surprises him goes down with a bowl of rice.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, type Place, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * For what is in the scene from the start but shows later, like the second girl beside him or the
 * dishes of the win.
 */
const hidden = true;
/** Somebody eats in it, and millions look on. */
const VIDEO = drawProp('tablet', { show: 'icon:steaming-bowl' });
/**
 * Height of the upper row of things to carry: the painting, the socks, the tablet and the
 * dumbbell.
 */
const ROW = -490;
/**
 * Height of the lower row, 130 below ROW, with the water, the pliers and the eye mask.
 */
const SHELF = -620;
/**
 * Puts a thing into his right hand; icons go by their bare name and drawings by 'draw:'. Step 3
 * writes the same shape out by hand for the tablet, so a change here doesn't reach it.
 */
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;
/**
 * Bowls on the table, one for each of the ten steps. Adding a step means raising this as well, or
 * the table is empty too early. The loss also takes its last bowl from it.
 */
const COUNT = 10;

/**
 * The wall runs from y = 34 to 590, with a darker band over its last 30. The roof bar ends at 38,
 * so it overlaps the wall by 4 and leaves no gap. The second function gives the bounds and has to
 * agree with the shapes: the roof reaches from -8 to 204, which is the width of 212.
 */
const house = drawing(
  () => rect(0, 34, 190, 556, '#f7ead0') + rect(0, 560, 190, 30, '#e5cfa4') + rect(-8, 0, 212, 38, '#c98f6c', 8),
  () => ({ x: -8, y: 0, width: 212, height: 590 }),
);

/**
 * His cheeks and belly go by the number of bowls, not by step ids, so they fill out at three and
 * at seven whatever order the player picks. The level class waits for eats, 0.8 seconds long,
 * before it sets him back to his resting animation.
 */
const immortal = person('oldMan', {
  wears: 'scholar',
  color: 'sky',
  hair: 'topknot',
  hairColor: 'white',
  mood: 'hungry',
  slots: {
    beard: { look: 'longBeard' },
    after_count_3: { look: 'puffyCheeks', hidden },
    after_count_7: { look: 'roundBelly', hidden },
  },
  acts: {
    at_start: { motion: 'eat', mood: 'bored' },
    at_start2: { motion: 'still', mood: 'shocked' },
    at_start3: { motion: 'think', mood: 'worried' },
    eats: { motion: 'eat', mood: 'joy', seconds: 0.8 },
    at_lose: { motion: 'coverEyes', mood: 'shy' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Drawn twice in the scene: as nvSk at her own place and as while_10 beside him. She wears nothing
 * by herself because the clothes are slots, pyjamas before yifu and the palace dress after it.
 * That way both figures show what she has on at that moment.
 */
const girl = person('woman', {
  wears: 'nothing',
  hair: 'bun',
  mood: 'bored',
  slots: {
    before_yifu: { wear: 'pyjamas' },
    after_yifu: { wear: 'palace', color: 'pink', hidden },
    after_9: { icon: 'folding-hand-fan', at: 'handLeft', size: 90, hidden },
  },
  acts: {
    at_yifu: { motion: 'happy', mood: 'happy' },
    while_9: { motion: 'dance', mood: 'happy' }, // and not for ever, before the wardrobe
    at_10: { motion: 'bow', mood: 'shy' },
    at_win2: { motion: 'give', mood: 'joy' },
  },
});
/**
 * Lays the bowls out in rows of five, 62 apart, with the second row 40 lower. Bowl 0 is at [-215,
 * -142], bowl 4 at [33, -142], bowl 5 starts again at [-215, -182] and bowl 9 ends at [33, -182].
 * place is spread last, so a caller can add hidden or override the position and size.
 */
const bowl = (i: number, place: Place = {}) =>
  picture('rice', { at: [-215 + (i % 5) * 62, -142 - Math.floor(i / 5) * 40], size: 66, ...place });

/**
 * Each of the ten steps is a bowl, and the girl's step 10 counts even in pyjamas. It is a trap
 * unless yifu is done, but loses says 'end', so the player goes on eating and learns the result
 * after the last bowl. The dress lies behind the wardrobe and the fan behind the drawer, so those
 * open first. In fan, before_count_1 holds bowl 0, which makes the bowls vanish from the top left.
 * By the end bowl 9 is gone too, so after_lose draws it again as the one he can't swallow.
 */
export default propBoxScene({
  id: 29956,
  name: '大胃王又饿了',
  title: '帮仙人咽下十碗饭',
  loses: { at: 'end' },
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -20], width: 740 },
  bubbles: {
    talk1: { at: [-90, 140], who: 'mainRole' },
    talk2: { at: [250, 60], who: 'nvSk', tail: 'right' },
    talk3: { at: [70, 100], who: 'while_10', tail: 'right' },
  },
  lines: {
    start: ['talk1', '一千年没吃饭，咽不下去了'],
    start2: ['talk1', '有什么下饭的，给我看看'],
    start3: ['talk2', '我还穿着睡衣，别让他看见'],
    pyjamas: ['talk3', '我穿着睡衣，您别抬头'],
    lose: ['talk1', '头回见我就穿睡衣，这碗咽不下了'],
    lose2: ['talk2', '不是说了，您别抬头'],
    win: ['talk1', '十碗，飞不起来了'],
    win2: ['talk2', '刚才是开胃的，菜来了'],
    win3: ['talk1', '那我再修一千年'],
    wish_2: ['talk1', '想吃臭豆腐，山上买不着'],
    wish_7: ['talk1', '不是咽不下，是腰带勒着'],
    wish_10: ['talk1', '一个人吃饭，没滋没味'],
    wish_8: ['talk1', '一看又是白饭，就没胃口'],
    wish_1: ['talk1', '有座山，长得像肘子，就馋它'],
    wish_3: ['talk1', '一看别人吃，我就跟着馋'],
    wish_4: ['talk1', '隔壁在炒菜，就差一条缝'],
    wish_5: ['talk1', '坐了一千年，不动哪来的胃口'],
    wish_6: ['talk1', '有半碗饭，卡在嗓子眼了'],
    wish_9: ['talk1', '干吃没意思，得来段节目'],
  },
  vain: {
    before_yifu: { nvSk: ['talk2', '我脸还没洗，您往那边看'] },
    nvSk: {
      yanzhao: ['talk2', '我刚醒，让看腻了的人戴'],
      wazi: ['talk2', '这味，有人拿它当菜'],
      hua: ['talk2', '我只看见山，他看见肘子'],
      brought: ['talk2', '别管我，他等着下饭呢'],
      else: ['talk2', '我吃饱了，您管他那碗'],
    },
    fan: ['talk1', '白饭咽不下，得就着点啥'],
    mainRole: {
      shanzi: ['talk1', '我不热，谁会跳给谁'],
      yifu: ['talk1', '粉的呀，我穿显胖'],
      nvSk: ['talk2', '我陪过一碗了，您换别的'],
      brought: ['talk1', '这个不下饭'],
      else: ['talk1', '光看我也不下饭'],
    },
    brought: ['talk1', '这个不下饭'],
  },
  openers: {
    yigui: {
      by: 'double',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      stands: [165, -232],
      size: 164,
    },
    chouti: {
      by: 'double',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      stands: [-328, -232],
      size: 86,
    },
    yifu: {
      by: 'carry',
      was: outfit('palace', { color: 'pink' }),
      at: [165, -140],
      size: 120,
      behind: 'yigui',
      front: true, // she dances before it
      onto: 'nvSk',
      says: ['talk2', '这身好看，我能见人了'],
    },
  },
  things: {
    hua: { what: 'scrollPainting', at: [-325, ROW], size: 100 },
    wazi: { what: 'icon:socks', at: [-225, ROW], size: 90 },
    pingban: { what: VIDEO, at: [-125, ROW], size: 100 },
    yaling: { what: 'dumbbell', at: [-20, ROW], size: 100 },
    shui: { what: 'icon:cup-with-straw', at: [-325, SHELF], size: 90 },
    qianzi: { what: 'pliers', at: [-225, SHELF], size: 90 },
    yanzhao: { what: 'eyeMask', at: [-120, SHELF], size: 100 },
    shanzi: { what: 'icon:folding-hand-fan', at: [-328, -150], size: 84, behind: 'chouti' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动画给仙人',
      takes: 'hua',
      says: '这山画得像肘子，真香',
      acts: ['love', 'nod'],
      has: held('draw:scrollPainting', 120),
    },
    {
      id: 2,
      tips: '拖动袜子给仙人',
      takes: 'wazi',
      says: '臭豆腐味，就着吃正好',
      acts: ['dizzy', 'still'],
      has: held('socks', 90),
    },
    {
      id: 3,
      tips: '拖动平板电脑给仙人',
      takes: 'pingban',
      says: '看别人吃，我也跟着嚼',
      acts: ['joy', 'nod'],
      has: { icon: VIDEO, at: 'handRight', size: 130 },
    },
    {
      id: 4,
      tips: '双击窗户',
      by: 'double',
      at: [-280, 215],
      size: 150,
      was: 'window',
      now: drawProp('window', { open: 1 }),
      says: '隔壁在炒辣椒，张嘴就是菜',
      acts: ['joy', 'shout'],
    },
    {
      id: 5,
      tips: '拖动哑铃给仙人',
      takes: 'yaling',
      says: '练两下，又饿了',
      acts: ['happy', 'thumbsUp'],
      has: held('draw:dumbbell', 100),
    },
    {
      id: 6,
      tips: '拖动水给仙人',
      takes: 'shui',
      says: '顺下去了，刚才卡着半碗',
      acts: ['happy', 'drink'],
      has: held('cup-with-straw', 80),
    },
    {
      id: 7,
      tips: '拖动钳子给仙人',
      takes: 'qianzi',
      says: '拿它松松裤腰带，又能装了',
      acts: ['smug', 'still'],
      has: held('draw:pliers', 90),
    },
    {
      id: 8,
      tips: '拖动眼罩给仙人',
      takes: 'yanzhao',
      says: '看不见，就当是红烧肉',
      acts: ['joy', 'eat'],
      has: { look: 'eyeMask' },
    },
    {
      id: 9,
      tips: '双击柜子，|拖动扇子给女孩',
      takes: 'shanzi',
      onto: 'nvSk',
      says: '有人跳舞，一段能下一碗',
      acts: ['joy', 'clap'],
    },
    {
      id: 10,
      tips: '双击衣柜，|拖动衣服给女孩，再|拖动女孩到仙人',
      takes: 'nvSk',
      gone: true,
      trap: '您已操作错误，还应双击衣柜，拖动衣服给女孩，再拖动女孩到仙人',
      unless: 'yifu',
      says: '姑娘站这儿，我吃相好点',
      acts: ['love', 'eat'],
    },
  ],
  room: {
    sky: picture(backdrop('heaven'), { at: [0, -23], scale: 1.15 }),
    wall: picture(house, { at: [-290, 63] }), // with the window
  },
  game: {
    mainRole: figure(immortal, { at: [-90, -290], scale: 0.95 }),
    while_10: figure(girl, { at: [70, -290], scale: 0.8, hidden }), // beside him
    table: picture(drawProp('table', { cloth: '#ffc9a3' }), { stands: [-90, -410], size: 400 }),
    fan: group(Object.fromEntries(Array.from({ length: COUNT }, (_, i) => [`before_count_${i + 1}`, bowl(i)]))),
    after_lose: bowl(COUNT - 1, { hidden }),
    after_4: picture('wind', { at: [-205, 165], size: 100, hidden }),
    after_win2: group(
      {
        yu: picture('steamedFish', { stands: [-215, -208], size: 110 }),
        guo: picture('icon:pot-of-food', { stands: [-90, -208], size: 100 }),
        tui: picture('icon:poultry-leg', { stands: [35, -208], size: 90 }),
      },
      { hidden },
    ),
    nvSk: figure(girl, { at: [275, -430], scale: 0.8 }, { move: picture('dots', { size: 1, opacity: 0 }) }),
  },
});
