// Two women change places for a day: one runs an office like a kitchen,
// the other a household like an office. Somebody on the sofa does neither.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { chapter, storey } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, onShelf, touched } from '../eventScene/eventScene.scene.ts';

/**
 * Marks what is out of sight at the start, from single things to the whole of scene2 and scene3.
 * The level's boxes bring in chouti, move3, gui and move4 by name. Pictures called after_ with a
 * step number start hidden and those called before_ start in view, such as the creases in before_8
 * and the sparkles in after_8, and no box lists them, so the number in the name has to follow the
 * step's id.
 */
const hidden = true;
/**
 * Heights at which the figures stand in the office and at home. Each is 30 above the lower number
 * of its storey: -85 + 30 = -55 and -470 + 30 = -440. Office furniture stands at UP - 10, or -65,
 * a little lower than the people. If a storey is moved, its constant must move with it, and so
 * must the things at home that are placed by plain numbers, such as the sofa at -330.
 */
const [UP, DOWN] = [-55, -440];
/**
 * Hung on the sleeper through has and not written as an act, since he has no acts and no step that
 * would start one.
 */
const snores = component('NodeAnimation', { motion: 'beat', size: 4, seconds: 2 });

/**
 * Drawn 150 wide and placed at x -165 like the shirt, so it reaches from -240 to -90 and sticks
 * out on both sides. The shirt's middle is at y -158 and its size 100, which puts its top near
 * -108, and the cord at -116 crosses just below that. Move the two together, and the creases with
 * them.
 */
const cord = drawing(
  () => rect(0, 0, 150, 5, '#8a5a3c', 2),
  () => ({ x: 0, y: 0, width: 150, height: 5 }),
);
/** Of a shirt that nobody has ironed. */
const creases = drawing(
  () =>
    line('8,10 30,22 12,36 40,46', '#2f7a1f', 3) +
    line('60,8 42,26 66,38 50,60', '#2f7a1f', 3) +
    line('10,62 30,72 16,86', '#2f7a1f', 3),
  () => ({ x: 0, y: 0, width: 74, height: 94 }),
);

/**
 * Seen in the first chapter only. The same woman is built again as popo and as mo1, each with acts
 * of her own, so a change to her looks has to be made in all three.
 */
const grandma = person('oldWoman', { mood: 'angry', acts: { at_1: { motion: 'crossArms', mood: 'smug' } } });
/**
 * The apron is hidden until at_1 shows it, when weiqunBox has been dropped on nv1. In the next
 * chapter nv has the same apron at the same place and size but not hidden, so she seems to have
 * kept it on. Suit and ponytail are repeated there and in mo2 for the same reason.
 */
const wife = person('woman', {
  wears: 'suit',
  hair: 'ponytail',
  mood: 'angry',
  slots: { weiqun: { icon: 'draw:apron', at: 'chest', size: 190, hidden } },
  acts: { at_1: { motion: 'handsOnHips', mood: 'smug', shows: ['weiqun'] } },
});

/** Grandma at the office. */
const popo = person('oldWoman', {
  mood: 'happy',
  slots: {
    suan: { icon: 'icon:abacus', at: 'handRight', size: 110, hidden },
    jing: { look: 'glasses', hidden },
    tong: { icon: 'icon:contract', at: 'handRight', size: 90, hidden },
    mao: { icon: 'icon:yarn', at: 'handLeft', size: 100, hidden },
  },
  acts: {
    at_2: { motion: 'handsOnHips', mood: 'smug', shows: ['suan'] },
    at_wish_3: { motion: 'write', mood: 'bored', shows: ['tong'], hides: ['suan'] },
    at_3: { motion: 'no', mood: 'shocked', shows: ['tong'], hides: ['suan'] },
    at_5: { motion: 'wipe', mood: 'happy', shows: ['mao'], hides: ['suan'] },
  },
});
/**
 * He needs no slot, as the loudspeaker is not held: after_4 stands beside him at x 110 while he is
 * at x 0. Once step 4 is done, vain answers whatever is brought to him with the line dances, in
 * keeping with this act.
 */
const boss = person('boss', { mood: 'angry', acts: { at_4: { motion: 'dance', mood: 'joy' } } });
/**
 * The plate in his hand is a slot of its own, apart from jiaozi on the shelf, and at_6 shows it
 * when step 6 is done. His hungry answer in vain is under before_6 and so ends with that step.
 */
const client = person('clerk', {
  mood: 'bored',
  slots: { jiao: { icon: 'draw:dumplings', at: 'handRight', size: 110, hidden } },
  acts: { at_6: { motion: 'eat', mood: 'joy', shows: ['jiao'] } },
});
/** The young wife at home. */
const nv = person('woman', {
  hair: 'ponytail',
  wears: 'suit',
  mood: 'happy',
  slots: {
    weiqun2: { icon: 'draw:apron', at: 'chest', size: 190 },
    ji: { icon: 'draw:phone', at: 'handRight', size: 80, hidden },
  },
  acts: {
    at_8: { motion: 'handsOnHips', mood: 'smug' },
    at_11: { motion: 'crossArms', mood: 'smug' },
    at_12: { motion: 'phone', mood: 'happy', shows: ['ji'] },
    at_20: { motion: 'scared', mood: 'shocked' },
  },
});
/**
 * Crying is the resting mood, and the answer under before_10 goes with it until the bottle is
 * given. That takes two steps in order: 9 pours from hu onto naiping, then 10 brings naiping here,
 * and after: [9] holds the second back. The line no_9 tells the player that the milk is still
 * cold.
 */
const baby = person('baby', {
  pose: 'floor',
  mood: 'cry',
  slots: { ping: { icon: 'icon:baby-bottle', at: 'handRight', size: 80, hidden } },
  acts: { at_10: { motion: 'drink', mood: 'happy', shows: ['ping'] } },
});
/**
 * Placed as laogong, who speaks in lao_talk, whereas lao is the boss and speaks in boss_talk; the
 * two are easily mixed up. No errand is meant for him, so he has only a vain answer. The last
 * scene builds him anew as mo3, awake and in the same grey pyjamas.
 */
const husband = person('man', {
  pose: 'lie',
  wears: 'pyjamas',
  color: 'grey',
  mood: 'asleep',
});
/**
 * Spread into both women of the last scene, so that they start from the same mood whichever ending
 * follows. It comes first in each object, so a mood written after it would win.
 */
const tired = { mood: 'sleepy' } as const;
const cross = { motion: 'argue', mood: 'angry' } as const;

/**
 * The day ends with step 13, the clock, whatever has been done by then. Trap 20 does not stop play
 * at once: in the run lose, the flowers get the water, the abacus is still handed over, and only
 * the tap on zhong closes the day. Ids need not be consecutive, for 7 is unused, but they must
 * match the level's boxes, the at_ acts and the after_ and before_ names. Nested keys in vain add
 * up: the answer inside after_2, after_3 and after_5 needs all three done. The keys of shelfItems
 * are the names of boxes.
 */
export default eventScene({
  id: 25867,
  name: '婆媳互换一天',
  title: '让婆媳俩换一天活',
  levelType: '搞笑',
  loses: { at: 'end' },
  last: 13,
  view: { at: [0, -20], width: 750 },
  bubbles: {
    popo_talk: { at: [-150, 120], who: 'popo1' },
    nv_talk: { at: [170, 130], who: 'nv1', tail: 'right' },
    ban_talk: { at: [-250, 245], who: 'popo' },
    boss_talk: { at: [0, 262], who: 'lao' },
    ke_talk: { at: [230, 245], who: 'kehu', tail: 'right' },
    jia_talk: { at: [-260, -140], who: 'nv' },
    wawa_talk: { at: [-110, -260], who: 'wawa' },
    lao_talk: { at: [190, -205], tail: 'right', who: 'laogong' },
    mo_talk: { at: [-180, 85], who: 'mo1' },
    mo2_talk: { at: [60, 95] },
    mo3_talk: { at: [290, 95], tail: 'right', mood: 'scared' },
  },
  lines: {
    wish_2: ['ban_talk', '上班谁不会，我算盘打得可快了'],
    wish_12: ['jia_talk', '饭点到了，谁有空点个外卖'],
    wish_8: ['jia_talk', '衣服皱成地图，熨斗又不见了'],
    wish_5: ['ban_talk', '干站着开会，手痒得慌'],
    wish_3: ['ban_talk', '合同上的字，咋全是蚂蚁'],
    start: ['popo_talk', '你天天坐着吹空调，累啥'],
    start2: ['nv_talk', '妈，那你在家躺着，累啥'],
    scene2: ['ban_talk', '上班嘛，跟买菜一个理'],
    scene2_2: ['jia_talk', '家务列个计划，全干完再点时钟下班'],
    no_9: ['jia_talk', '奶还是凉的，流程没走完'],
    '14': ['mo_talk', '我错怪你了，八个会一口水没喝'],
    '15': ['mo2_talk', '妈，这个家全靠你，活都不下班'],
    '16': ['mo_talk', '我就说嘛，你上班就是坐着喝茶'],
    '17': ['mo2_talk', '妈，你在家也就是看看电视'],
    dances: ['boss_talk', '等会儿，这首还没跳完'],
    win: ['mo3_talk', '我躺一天也累，谁跟我换换'],
    win2: ['mo_talk', '跟沙发换，明天它坐你'],
  },
  vain: {
    laogong: ['lao_talk', '别叫我，我在陪沙发'],
    lao: {
      brought: ['boss_talk', '我不要这个，开会正没劲呢'],
      else: ['boss_talk', '你是新来的？咋比我还像领导'],
    },
    after_4: { lao: { brought: 'dances', else: 'dances' } },
    popo: {
      brought: ['ban_talk', '我不缺这个，给别人吧'],
      else: ['ban_talk', '算盘眼镜毛线，少一样我都坐不住'],
    },
    nv: {
      jiaozi: ['jia_talk', '就这一盘，全家不够分'],
      brought: ['jia_talk', '我腾不出手，哪儿用放哪儿'],
      else: ['jia_talk', '地要扫，衣服要平，饭要点外卖'],
    },
    hu: { naiping: ['jia_talk', '反了，是热水往奶瓶里倒'] },
    after_2: { after_3: { after_5: { popo: ['ban_talk', '家伙都齐了，我就等着下班'] } } },
    after_8: { after_11: { after_12: { nv: ['jia_talk', '地扫了衣服平了，我几点下班'] } } },
    before_10: { wawa: ['wawa_talk', '哇，我要奶'] },
    before_6: { kehu: ['ke_talk', '合同不急，我还没吃饭呢'] },
    before_1: { else: ['nv_talk', '妈，今天换我系'] },
    else: ['jia_talk', '不对不对，谁要用给谁，忙完再点时钟'],
  },
  steps: [
    ...chapter(1, [{ id: 1, tips: '拖动围裙给儿媳妇', says: ['nv_talk', '妈，你替我一天，就知道多累了'] }]),
    ...chapter(2, [
      { id: 2, tips: '拖动算盘给婆婆', says: ['ban_talk', '电脑还没开机，我都算完了'] },
      { id: 3, tips: '双击打开抽屉，|拖动眼镜给婆婆', says: ['ban_talk', '哎哟，合同上写的是我们赔钱'] },
      { id: 4, tips: '拖动音响给老板', says: ['boss_talk', '散会，先跳两首'] },
      { id: 5, tips: '拖动毛线给婆婆', says: ['ban_talk', '开会干站着浪费，织个袖子'] },
      { id: 6, tips: '拖动饺子给客户', says: ['ke_talk', '再来一盘，合同我签'] },
      { id: 8, tips: '拖动热水壶到皱衣服', says: ['jia_talk', '熨斗找不到，这个更平'] },
      { id: 9, tips: '拖动热水壶到奶瓶', says: ['jia_talk', '水温四十度，达标'] },
      {
        id: 10,
        after: [9],
        tips: '拖动奶瓶给宝宝',
        says: ['jia_talk', '宝宝，喝完我们开个午睡会'],
      },
      { id: 11, tips: '双击打开柜子，|拖动机器人到地板', says: ['jia_talk', '扫地外包了，我只管验收'] },
      { id: 12, tips: '拖动手机给儿媳妇', says: ['jia_talk', '饭做好了，骑手还有三分钟'] },
      {
        id: 13,
        tips: '点击时钟，下班',
      },
      {
        id: 20,
        trap: true,
        errorTips: '您已操作失误，请重新开始游戏（热水壶还有其他用处）',
        says: ['jia_talk', '完了，花熟了，水也没了'],
      },
    ]),
  ],
  game: {
    scene1: group({
      kitchen: picture(backdrop('kitchen')),
      popo1: figure(grandma, { at: [-180, -420], scale: 1.05 }),
      nv1: figure(wife, { at: [165, -420], scale: 1.02 }),
      weiqunBox: carried('apron', { at: [0, -480], size: 170 }),
    }),
    scene2: group(
      {
        office: storey(backdrop('office'), [-85, 900], 120),
        home: storey(backdrop('room', 'evening'), [-470, -95], 170),
        zhong: touched('wallClock', { at: [128, 215], size: 92 }),
        popo: figure(popo, { at: [-275, UP], scale: 0.6 }),
        lao: figure(boss, { at: [0, UP], scale: 0.6 }),
        kehu: figure(client, { at: [255, UP], scale: 0.56 }),
        chouti: picture(drawProp('nightstand', { open: 1 }), { stands: [-140, UP - 10], size: 120, hidden }),
        move3: carried('icon:glasses', { at: [-140, 95], size: 100, hidden }),
        doubleClick3: touched('nightstand', { stands: [-140, UP - 10], size: 120 }),
        after_4: picture(drawProp('loudspeaker', { on: 1 }), { stands: [110, UP - 10], size: 80, hidden }),
        nv: figure(nv, { at: [-290, DOWN], scale: 0.6 }),
        wawa: figure(baby, { at: [-140, DOWN], scale: 0.55 }),
        cord: picture(cord, { at: [-165, -116] }),
        shan: picture('icon:t-shirt', { at: [-165, -158], size: 100, angle: -8 }),
        before_8: picture(creases, { at: [-165, -160], size: 66 }),
        after_8: picture('icon:sparkles', { at: [-120, -130], size: 70, hidden }),
        diban: area([230, 120], { at: [40, -405] }),
        before_11: picture('stain', { at: [40, -415], size: 150 }),
        after_11: picture('icon:robot', {
          at: [40, -400],
          size: 90,
          hidden,
          has: [component('NodeAnimation', { motion: 'swing' })],
        }),
        sofa: picture('sofa', { stands: [230, -330], size: 300 }),
        laogong: figure(husband, { at: [238, -330], scale: 0.5, has: [snores] }),
        gui: picture(drawProp('cupboard', { open: 1 }), { stands: [-60, -310], size: 140, hidden }),
        move4: carried('icon:robot', { at: [-60, -225], size: 90, hidden }),
        doubleClick4: touched('cupboard', { stands: [-60, -310], size: 140 }),
        hua: picture('plant', { stands: [310, -455], size: 90 }),
        after_20: picture('steam', { at: [310, -350], size: 80, hidden }),
        shelfItems: onShelf({
          suanpan: ['icon:abacus', '算盘'],
          yinxiang: ['loudspeaker', '音响'],
          maoxian: ['icon:yarn', '毛线'],
          jiaozi: ['dumplings', '饺子'],
          hu: ['kettle', '热水壶'],
          naiping: ['icon:baby-bottle', '奶瓶'],
          shouji: ['phone', '手机'],
        }),
      },
      { hidden },
    ),
    scene3: group(
      {
        sitting: picture(backdrop('livingRoom', 'night')),
        mo1: figure(
          person('oldWoman', {
            ...tired,
            acts: {
              at_14: { motion: 'bow', mood: 'shy' },
              at_15: { motion: 'hug', mood: 'happy' },
              at_16: cross,
              at_win2: { motion: 'point', mood: 'joy' },
            },
          }),
          {
            at: [-200, -420],
            scale: 0.95,
          },
        ),
        mo2: figure(
          person('woman', {
            ...tired,
            hair: 'ponytail',
            wears: 'suit',
            acts: {
              at_15: { motion: 'hug', mood: 'joy', view: 'left' },
              at_17: { motion: 'handsOnHips', mood: 'angry' },
              at_win2: { motion: 'laugh', mood: 'joy' },
            },
          }),
          {
            at: [40, -420],
            scale: 0.95,
          },
        ),
        mo3: figure(
          person('man', {
            wears: 'pyjamas',
            color: 'grey',
            mood: 'happy',
            acts: { at_win2: { motion: 'still', pose: 'floor', mood: 'shocked' } },
          }),
          { at: [265, -420], scale: 0.95 },
        ),
        after_win2: picture('sofa', { stands: [265, -92], size: 210, hidden }),
      },
      { hidden },
    ),
  },
});
