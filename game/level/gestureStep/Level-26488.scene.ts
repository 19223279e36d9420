// A mother and her baby in a hut that lets in the winter. When it is warm at last, the landlord shows them the switch.
// Thirteen things against the cold. The clock, where there is one, starts with the first that is touched.

import { dot, line, rect, repeat } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, onLongShelf, picture } from '../../../workshop/kit/index.ts';
import { eventScene } from '../eventScene/eventScene.scene.ts';

/**
 * Put by shorthand into whatever starts out of sight. Each after_ picture and slot below carries
 * it and its before_ partner doesn't, so a pair such as before_8 and after_8 starts with just the
 * first in view. An after_ entry without it would show its result from the start: the fire of
 * after_3 would burn before the match was used.
 */
const hidden = true;
/** In the draught from the hole behind it. */
const billows = component('NodeAnimation', { motion: 'beat', size: 7, seconds: 1.4 });
/**
 * The same motion as billows in half the time, 0.7 against 1.4 seconds, and a little larger. It
 * hangs on the fire of after_3, so nothing of it is seen until step 3 lights the wood.
 */
const burns = component('NodeAnimation', { motion: 'beat', size: 10, seconds: 0.7 });

/**
 * Later shapes cover earlier ones, so the legs come first and the body hides their upper 6 units:
 * they start at 150 and the body ends at 156. The dark opening comes last, or the body would cover
 * it. The box must follow the shapes, and its height of 174 is where the legs end, 150 + 24. The
 * opening is 106 by 84, which leaves room for the wood of after_2, size 70, placed almost on the
 * stove's centre.
 */
const stove = drawing(
  () =>
    rect(14, 150, 18, 24, '#3a3346') +
    rect(118, 150, 18, 24, '#3a3346') +
    rect(0, 0, 150, 156, '#5d5470', 16) +
    rect(0, 0, 150, 22, '#756b8a', 10) +
    rect(22, 42, 106, 84, '#2a2336', 12),
  () => ({ x: 0, y: 0, width: 150, height: 174 }),
);
/**
 * Long enough to run from the stove out through the top of the room. Measured from the centres,
 * its lower end in after_1 lies at 165 - 320 = -155 and the stove's top at -238 + 87 = -151, so
 * they overlap by 4 and no gap shows. Moving or resizing either one means checking that sum again.
 * The shelf's item0 uses the ready-made 'pipe' instead, so a change here doesn't reach it.
 */
const pipe = drawing(
  () => rect(0, 0, 40, 640, '#8d8aa3') + rect(0, 560, 40, 14, '#6f6b88') + rect(0, 300, 40, 14, '#6f6b88'),
  () => ({ x: 0, y: 0, width: 40, height: 640 }),
);
/**
 * The loose glass on the shelf, item5. Once fitted, the window is the prop of after_7, so a new
 * colour here leaves the finished window as it was. The two white strokes must follow the square,
 * which would otherwise paint over them.
 */
const pane = drawing(
  () => rect(0, 0, 110, 110, '#9fe0ff', 8) + line('24,84 78,26', '#ffffff', 9) + line('58,92 92,54', '#ffffff', 7),
  () => ({ x: 0, y: 0, width: 110, height: 110 }),
);

/** Seen through a window without its glass. */
const night = drawing(
  () => rect(0, 0, 158, 190, '#27306e'),
  () => ({ x: 0, y: 0, width: 158, height: 190 }),
);

/** She hangs the washing on it. */
const radiator = drawing(
  () =>
    rect(0, 14, 170, 12, '#b9b3cc', 6) +
    rect(0, 78, 170, 12, '#b9b3cc', 6) +
    repeat(7, i => rect(i * 23 + 6, 0, 17, 104, '#d9d5e6', 8)),
  () => ({ x: 0, y: 0, width: 170, height: 104 }),
);

/** It turns the heating on, and looks like a hook. */
const knob = drawing(() => dot(0, 0, 24, '#8d8aa3') + dot(0, -3, 18, '#f3f0fa') + rect(-3, -20, 6, 18, '#e5405c', 3));

/**
 * She wears nothing of her own because her first clothes are the slot before_11, which can then
 * give way to after_11 at step 11; clothes set through wears would not be tied to that step. What
 * she puts on repeats what is dragged to her: yellow longSocks for item4 and a red trenchCoat for
 * item10, so a colour changed on the shelf must be changed here too. The acts follow the same
 * numbering, at_3 answering the fire even though nothing is dropped on her then, and at_win2 goes
 * with the arrival of the old man in after_win2.
 */
const mother = person('woman', {
  hair: 'bun',
  wears: 'nothing',
  mood: 'cold',
  slots: {
    after_5: { look: 'longSocks', color: 'yellow', hidden },
    before_11: { wear: 'casual', color: 'sky' },
    after_11: { wear: 'trenchCoat', color: 'red', hidden },
    after_win: { look: 'sweat', hidden },
  },
  acts: {
    at_3: { motion: 'happy', mood: 'joy' },
    at_5: { motion: 'hop', mood: 'happy' },
    at_11: { motion: 'dance', mood: 'joy' },
    at_win: { motion: 'wipe', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * The bottle slot starts hidden and has no step in its name, so it is the act at_13 that brings it
 * out, through shows. It has the same icon as move13, the bottle dropped on him in that step, so
 * he seems to take it over. The swaddle needs no act: after_10 is tied to its step by name, like
 * the pictures of the scene.
 */
const baby = person('baby', {
  pose: 'floor',
  mood: 'sick',
  slots: {
    after_10: { look: 'swaddle', color: 'sky', hidden },
    naiping: { icon: 'icon:baby-bottle', at: 'handRight', size: 80, hidden },
  },
  acts: {
    animation: { motion: 'shake', mood: 'sick' },
    at_13: { motion: 'drink', mood: 'love', shows: ['naiping'] },
  },
});

/**
 * Thirteen steps have tips; 29 and 33 are extras that prepare one of them. Soup goes item8 to luzi
 * (29, after the fire of 3), which uncovers move9, and move9 to zhuo is step 9. Medicine goes the
 * same way: item12 to nai (33) ends nai and uncovers move13 at the very same place, [-55, -199],
 * for step 13. So behind must name the extra's id in both things and steps. Drops that achieve
 * nothing are answered from vain, by target and then by item, with else for the rest: item11 on
 * chuang has its own line.
 */
export default eventScene({
  id: 26488,
  component: 'ErrandLevelBase',
  name: '破屋里的冬夜',
  title: '让小木屋暖和起来',
  levelType: '暖心',
  TimerNum: 150,
  bar: '暖和：',
  view: { at: [0, 15], width: 750 },
  bubbles: {
    nv_talk: { at: [90, 110] },
    wawa_talk: { at: [230, -90], tail: 'right' },
    lao_talk: { at: [-150, 125], who: 'after_win2' },
  },
  lines: {
    start: ['nv_talk', '地毯自己在动，谁在后面吹气'],
    wish_5: ['nv_talk', '我数数脚趾，好像少了俩'],
    no_2: ['nv_talk', '炉子里没木材，烧空气呀'],
    no_3: ['nv_talk', '炉子还没点着，汤里有冰'],
    no_6: ['nv_talk', '碎玻璃还在框上，先拆下来'],
    no_29: ['nv_talk', '凉的，放炉子上热热'],
    no_33: ['nv_talk', '奶里还没放药，他还得咳'],
    leak: ['nv_talk', '再找找，哪儿在漏风'],
    win: ['nv_talk', '终于暖和了，我都出汗了'],
    win2: ['lao_talk', '咋不开暖气，开关在地毯后面'],
  },
  vain: {
    longClick12: ['nv_talk', '地毯后面呼呼响，按住掀开看看'],
    nuanqi: ['nv_talk', '这排铁架子冰凉，只能晾裤子'],
    knob: { item10: ['nv_talk', '挂不住，这圆钮会转'], else: ['nv_talk', '这圆钮挂衣服正好，别拧坏了'] },
    nai: 'no_33',
    chuang: {
      item11: ['nv_talk', '钉死了，天亮都不知道'],
      item9: ['nv_talk', '被子堵窗，那娃盖啥'],
    },
    before_7: { chuang: { else: ['nv_talk', '就是这儿漏，雪都进来烤火了'] }, else: 'leak' },
    before_8: { else: 'leak' },
    before_12: { else: 'leak' },
    after_longClick12: { before_12: { dong: ['nv_talk', '就是这儿漏，得钉块硬的'] } },
    tan: { item11: ['nv_talk', '板子钉地毯上，风该笑我了'] },
    zhuo: { item8: 'no_29' },
    item3: ['nv_talk', '这个不暖和，放右边墙角备着'],
    nv: {
      move9: ['nv_talk', '烫手，先放桌上'],
      item8: ['nv_talk', '凉的，放炉子上热热'],
      item9: ['nv_talk', '我还有件衣服，娃啥都没穿'],
      brought: ['nv_talk', '这个给我也不暖和'],
    },
    wawa: {
      item12: ['wawa_talk', '阿嚏，苦的不吃，只喝奶'],
      item4: ['nv_talk', '这袜子，他能当睡袋'],
      item10: ['nv_talk', '太大了，他在里面会迷路'],
      move9: ['nv_talk', '他还没长牙，汤放桌上吧'],
      brought: ['wawa_talk', '阿嚏，这个不管用'],
    },
    else: ['nv_talk', '不漏风了，可还是不够暖'],
  },
  openers: {
    longClick12: { by: 'hold', was: [200, 200], at: [-80, 120] },
  },
  things: {
    move9: { what: drawProp('soup', { over: 'steam' }), at: [-265, -95], behind: 29 },
    move13: { what: 'icon:baby-bottle', at: [-55, -199], size: 74, behind: 33 },
  },
  goes: { longClick12: { tan: [-80, -35] } },
  steps: [
    {
      id: 1,
      tips: '拖动管道到炉子的上方',
      says: ['nv_talk', '管子接好了，烟有地方去了'],
      takes: 'item0',
      onto: ['guandao', 'luzi'],
    },
    { id: 2, tips: '拖动木材到炉子里', says: ['nv_talk', '木材塞满了，就差一把火'], takes: 'item1', onto: 'luzi' },
    {
      id: 3,
      tips: '拖动火柴到放在炉子里的木材上',
      says: ['nv_talk', '着了，我的鼻子有感觉了'],
      takes: 'item2',
      onto: 'luzi',
      after: 2,
    },
    {
      id: 4,
      tips: '拖动灭火器到右边的墙角',
      says: ['nv_talk', '放着吧，我烤红薯容易上头'],
      takes: 'item3',
      onto: 'qiangjiao',
    },
    { id: 5, tips: '拖动棉袜给女人', says: ['nv_talk', '十个脚趾都说谢谢'], takes: 'item4', onto: 'nv' },
    {
      id: 6,
      tips: '拖动扳手拆下碎玻璃',
      says: ['nv_talk', '拆干净了，风进来更方便了'],
      takes: 'item6',
      onto: 'chuang',
    },
    {
      id: 7,
      tips: '拖动玻璃到空门窗框',
      says: ['nv_talk', '风在外面敲门，不开'],
      takes: 'item5',
      onto: 'chuang',
      after: 6,
    },
    { id: 8, tips: '拖动针线到地毯的破洞', says: ['nv_talk', '补好了，像个新补丁'], takes: 'item7', onto: 'tan' },
    { id: 29, extra: true, says: ['nv_talk', '咕嘟咕嘟，好听'], takes: 'item8', onto: 'luzi', after: 3 },
    {
      id: 9,
      tips: '拖动汤到炉子得到热汤，|拖动热汤到桌上',
      says: ['nv_talk', '先暖手，再暖胃'],
      takes: 'move9',
      onto: 'zhuo',
      behind: 29,
    },
    {
      id: 10,
      tips: '拖动小被子给咳嗽的宝宝',
      says: ['nv_talk', '包成饺子了，就等下锅'],
      takes: 'item9',
      onto: 'wawa',
    },
    { id: 11, tips: '拖动衣服给妈妈', says: ['nv_talk', '我穿厚点，他抱着我也暖'], takes: 'item10', onto: 'nv' },
    {
      id: 12,
      tips: '长按地毯，出现破洞，|拖动木板补好破洞',
      says: [
        ['nv_talk', '原来风一直从这进来上班'],
        ['nv_talk', '旁边有个圆钮，挂衣服正好'],
      ],
      takes: 'item11',
      onto: 'dong',
      after: 'longClick12',
    },
    { id: 33, extra: true, says: ['nv_talk', '大夫说能掺奶，一滴都没多放'], takes: 'item12', onto: 'nai', ends: 'nai' },
    {
      id: 13,
      tips: '拖动感冒药到奶瓶合成药水，|拖动带药的奶水给宝宝',
      says: ['nv_talk', '不咳了，药瓶快收高点'],
      takes: 'move13',
      onto: 'wawa',
      behind: 33,
    },
  ],
  game: {
    hut: picture(backdrop('room', 'night')),
    after_1: picture(pipe, { at: [-265, 165], hidden }),
    guandao: area([150, 190], { at: [-265, -20] }),
    lu: picture(stove, { at: [-265, -238] }),
    after_2: picture('icon:wood', { at: [-265, -240], size: 70, hidden }),
    after_3: picture('icon:fire', { at: [-265, -225], size: 90, hidden, has: [burns] }),
    luzi: area([160, 180], { at: [-265, -240] }),
    knob: picture(knob, { at: [-15, 92], size: 38 }),
    wind: group({ before_12: picture('icon:hole', { at: [-80, 120], size: 100 }) }),
    after_12: picture('plank', { at: [-80, 120], size: 170, hidden }),
    dong: area([140, 130], { at: [-80, 120] }),
    tan: group(
      {
        before_longClick12: group({ moving: picture('carpet', { size: [200, 200], has: [billows] }) }),
        after_longClick12: picture('carpet', { size: [200, 200], hidden }),
        before_8: picture('icon:hole', { at: [40, -40], size: 60 }),
        after_8: picture('icon:red-heart', { at: [40, -40], size: 66, hidden }),
      },
      { at: [-80, 120], size: [200, 200] },
    ),
    before_7: group({
      before_6: picture(drawProp('window', { night: 1, broken: 1 }), { at: [200, 190], size: 210 }),
      after_6: group(
        { night: picture(night), frame: picture('windowFrame', { size: 210 }) },
        { at: [200, 190], hidden },
      ),
      snow: picture('icon:snowflake', { at: [130, 80], size: 60, has: [component('NodeAnimation')] }),
    }),
    after_7: picture(drawProp('window', { night: 1 }), { at: [200, 190], size: 210, hidden }),
    nuanqi: picture(
      radiator,
      { at: [225, -35], size: 170 },
      { ku: picture('icon:shorts', { at: [30, 22], size: 74 }) },
    ),
    chuang: area([220, 220], { at: [200, 190] }),
    after_4: picture('icon:fire-extinguisher', { at: [312, -275], size: 100, hidden }),
    qiangjiao: area([110, 200], { at: [325, -240] }),
    after_win2: figure(person('oldMan', { wears: 'trenchCoat', mood: 'happy' }), {
      at: [-95, -300],
      scale: 0.78,
      hidden,
    }),
    zhuozi: picture('table', { stands: [-90, -325], size: 170 }),
    after_9: picture(drawProp('soup', { over: 'steam' }), { stands: [-125, -236], size: 80, hidden }),
    zhuo: area([180, 170], { at: [-90, -250] }),
    after_33: picture('medicineBottle', { stands: [5, -345], size: 56, hidden }),
    nv: figure(mother, { at: [75, -335], scale: 0.78 }),
    wawa: figure(baby, { at: [220, -340], scale: 0.72 }),
    nai: picture('icon:baby-bottle', { at: [-55, -199], size: 74 }),
    shelves: onLongShelf({
      item0: ['pipe', '炉子的管道'],
      item1: ['icon:wood', '木材'],
      item2: ['match', '火柴'],
      item3: ['icon:fire-extinguisher', '灭火器'],
      item4: [byItself({ look: 'longSocks', color: 'yellow' }), '棉袜'],
      item5: [pane, '玻璃'],
      item6: ['icon:wrench', '扳手'],
      item7: ['icon:sewing-needle', '针线'],
      item8: ['soup', '汤'],
      item9: ['quilt', '小被子'],
      item10: [outfit('trenchCoat', { color: 'red' }), '衣服'],
      item11: ['plank', '木板'],
      item12: ['medicineBottle', '感冒药'],
    }),
  },
});
