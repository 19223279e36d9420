// A doctor wants to go home, and in every ward somebody has something of hers. When she has it all, the sun is up.

import { drawProp, type PaletteName, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const GROUND = -470;
const HERE = { at: [185, GROUND], scale: 0.95 } as const;

/** What she has on and with her, in the order of the wards. */
const OWN = ['coat', 'umbrella', 'bag', 'shoes2', 'scarf', 'helmet', 'dummy'] as const;
const wearing = (count: number) => ({
  shows: OWN.slice(0, count),
  ...(count >= 4 && { hides: ['shoes' as const] }),
});

const doctor = person('woman', {
  wears: 'doctor',
  hair: 'ponytail',
  mood: 'sleepy',
  shoes: 'slippers',
  slots: {
    coat: { wear: 'trenchCoat', color: 'pink', hidden: true },
    umbrella: { icon: 'closed-umbrella', at: 'handLeft', size: 130, hidden: true },
    bag: { icon: 'handbag', at: 'handRight', size: 110, dy: 30, hidden: true },
    shoes2: { shoes: 'heels', color: 'red', hidden: true },
    scarf: { look: 'scarf', color: 'gold', hidden: true },
    helmet: { look: 'builderHat', color: 'pink', hidden: true },
    dummy: { icon: 'draw:ragDoll', at: 'chest', size: 130, hidden: true },
  },
  acts: {
    at_1: { motion: 'idle', mood: 'happy', ...wearing(1) },
    at_2: { motion: 'idle', mood: 'bored', ...wearing(2) },
    at_3: { motion: 'idle', mood: 'happy', ...wearing(3) },
    at_4: { motion: 'idle', mood: 'joy', ...wearing(4) },
    at_5: { motion: 'idle', mood: 'smug', ...wearing(5) },
    at_6: { motion: 'idle', mood: 'happy', ...wearing(6) },
    at_7: { motion: 'idle', mood: 'wink', ...wearing(7) },
    at_8: { motion: 'sneak', mood: 'smug', ...wearing(6) },
    at_win: { motion: 'jump', mood: 'joy', ...wearing(6) },
    at_win3: { motion: 'scared', mood: 'shocked', ...wearing(6) },
  },
});

const patient = { wears: 'pyjamas', color: 'sky' } as const;
const child = person('boy', {
  ...patient,
  mood: 'smug',
  slots: { cape: { look: 'cape', color: 'pink' } },
  acts: { at_1: { motion: 'idle', mood: 'sad', hides: ['cape'] } },
});
const golfer = person('oldMan', { ...patient, mood: 'happy', acts: { at_2: { motion: 'walk', mood: 'bored' } } });
const sleeper = person('mother', {
  ...patient,
  mood: 'asleep',
  slots: { pillow: { look: 'pillow', hidden: true } },
  acts: { at_31: { motion: 'idle', mood: 'asleep', shows: ['pillow'] } },
});
const model = person('athlete', {
  ...patient,
  mood: 'joy',
  shoes: 'heels',
  slots: { bare: { shoes: 'slippers', hidden: true } },
  acts: { at_4: { motion: 'idle', mood: 'sad', shows: ['bare'], hides: ['shoes'] } },
});
const coward = person('man', {
  ...patient,
  mood: 'scared',
  slots: { scarf: { look: 'scarf', color: 'gold' } },
  acts: {
    at_51: { motion: 'jump', mood: 'shocked' },
    at_5: { motion: 'idle', mood: 'happy', hides: ['scarf'] },
    at_50: { motion: 'run', mood: 'joy' },
  },
});
const hider = person('girl', { ...patient, mood: 'wink', acts: { at_6: { motion: 'no', mood: 'bored' } } });
const tailor = person('oldWoman', { ...patient, mood: 'happy', acts: { at_7: { motion: 'wave', mood: 'joy' } } });
const matron = person('nurse', { mood: 'angry', acts: { at_8: { motion: 'thumbsUp', mood: 'happy' } } });
const guard = person('policeman', { mood: 'happy' });

const SIGNS = ['一', '二', '三', '四', '五', '六', '七', '八'];
/** The night goes by from ward to ward. */
const HOURS: readonly PaletteName[] = ['day', 'evening', 'evening', 'evening', 'night', 'night', 'night', 'night'];
const ward = (number: number) => ({
  [`room${number}`]: picture(backdrop('hospital', HOURS[number - 1])),
  [`sign${number}`]: words(
    `${SIGNS[number - 1]}号病房`,
    { letters: 30, color: '#ffffff', rim: '#4a3558' },
    { at: [34, 345] },
  ),
});
const hidden = { hidden: true } as const;

export default eventScene({
  id: 26849,
  name: '八间病房闯关',
  title: '帮医生下班回家',
  loses: { at: 1, seconds: 180 },
  levelType: '动脑',
  view: { at: [0, -130], width: 740 },
  bubbles: {
    nv_talk: { at: [-165, 110], voice: 'woman' },
    ta_talk: { at: [180, 115], tail: 'right', voice: 'man' },
    hai_talk: { at: [180, -15], tail: 'right', voice: 'boy' },
    ma_talk: { at: [180, 85], tail: 'right', voice: 'woman' },
    lao_talk: { at: [180, 65], tail: 'right', voice: 'oldMan' },
    nai_talk: { at: [180, 65], tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    start: ['nv_talk', '下班了，我的外套呢'],
    scene2: ['nv_talk', '外面下雨，我的伞呢'],
    scene3: ['nv_talk', '她枕着的，咋是我的包'],
    scene4: ['nv_talk', '脚有点凉，我的高跟鞋呢'],
    scene5: ['ta_talk', '医生，打完针你才能走'],
    scene6: ['nv_talk', '我的头盔，刚刚还在这'],
    scene7: ['nai_talk', '护士长在门口抓人顶夜班'],
    scene8: ['ma_talk', '夜班缺人，你再坐一会儿'],
    not_3: ['ma_talk', '别抽，我没枕头了'],
    late: ['nv_talk', '得，又到上班时间了'],
    win: ['nv_talk', '终于下班了，回家睡觉'],
    win2: ['ta_talk', '早呀医生，今天来这么早'],
    win3: ['nv_talk', '天咋亮了'],
  },
  steps: [
    { id: 1, tips: '拖动男孩的披风给医生', says: ['hai_talk', '外套侠没有外套，就剩侠了'] },
    ...chapter(2, [{ id: 2, tips: '拖动雨伞给医生', says: ['lao_talk', '还你，我刚打到第九洞'] }]),
    ...chapter(3, [
      { id: 31, tips: '左滑打开柜子，拖动枕头给女病人', says: ['ma_talk', '这个软，刚才那个硌耳朵'] },
      { id: 3, needs: [31], tips: '拖动包给医生', says: ['nv_talk', '包压扁了，里面的面包也是'] },
    ]),
    ...chapter(4, [{ id: 4, tips: '拖动高跟鞋给医生', says: ['ta_talk', '穿着它，我腰都直了'] }]),
    ...chapter(5, [
      { id: 51, tips: '拖动针筒给男病人', says: ['ta_talk', '打完了呀，我还没喊呢'] },
      { id: 5, needs: [51], tips: '拖动围巾给医生', says: ['ta_talk', '还你，擦过一点眼泪'] },
      {
        id: 50,
        trap: true,
        needs: [51],
        errorTips: '您已游戏失败，拖动围巾前要先给男病人打针',
        says: ['ta_talk', '没打针就出院，医生你真好'],
      },
    ]),
    ...chapter(6, [{ id: 6, tips: '左滑打开柜子，拖动头盔给医生', says: ['hai_talk', '别关门，我还没被找到呢'] }]),
    ...chapter(7, [{ id: 7, tips: '拖动布娃娃给医生', says: ['nai_talk', '照你缝的，黑眼圈都一样'] }]),
    ...chapter(8, [{ id: 8, tips: '拖动布娃娃到椅子', says: ['ma_talk', '坐得真直，比上个月认真'] }]),
  ],
  vain: {
    nv: ['nv_talk', '别问我哪不舒服，我想下班'],
    b1: ['hai_talk', '坏人在哪，我去打针'],
    b2: ['lao_talk', '嘘，我这一杆很关键'],
    b3: ['ma_talk', '别吵，病人要休息'],
    b4: ['ta_talk', '走两步，你看我还有病吗'],
    b5: ['ta_talk', '我没怕，是床在抖'],
    b7: ['nai_talk', '住院三天，缝了一屋子医生'],
    b8: ['ma_talk', '椅子不能空，院长会看监控'],
    gui3_kai: ['ma_talk', '柜子里暖和，给我留着'],
    yizi: ['ma_talk', '椅子不能空，院长会看监控'],
    b6: ['hai_talk', '嘘，我在躲猫猫'],
  },
  game: {
    scene1: group({
      ...ward(1),
      b1: figure(child, HERE),
      pifeng: carried(undefined, { at: [185, -340], size: [210, 230], inHand: 'icon:coat' }),
    }),
    scene2: group(
      { ...ward(2), b2: figure(golfer, HERE), san: carried('icon:closed-umbrella', { at: [115, -330], size: 150 }) },
      hidden,
    ),
    scene3: group(
      {
        ...ward(3),
        b3: figure(sleeper, HERE),
        bao: carried('icon:handbag', { at: [265, 20], size: 120 }),
        gui3_kai: picture(drawProp('cupboard', { open: 1 }), { stands: [20, -290], size: 190, hidden: true }),
        zhentou: carried('pillow', { at: [20, -170], size: 120, hidden: true }),
        gui3: touched('cupboard', { stands: [20, -290], size: 190 }),
      },
      hidden,
    ),
    scene4: group(
      {
        ...ward(4),
        b4: figure(model, HERE),
        xie: carried(undefined, { at: [185, GROUND + 25], size: [170, 84], inHand: 'icon:high-heeled-shoe' }),
      },
      hidden,
    ),
    scene5: group(
      {
        ...ward(5),
        b5: figure(coward, HERE),
        weijin: carried(undefined, { at: [185, -155], size: [140, 90], inHand: 'icon:scarf' }),
        zhen: carried('icon:syringe', { at: [0, -520], size: 130 }),
      },
      hidden,
    ),
    scene6: group(
      {
        ...ward(6),
        gui6_kai: group(
          {
            b6: figure(hider, { at: [185, GROUND], scale: 0.95 }),
            toukui: carried('helmet', { at: [185, -120], size: 140 }),
          },
          hidden,
        ),
        gui6: touched('wardrobe', { stands: [185, GROUND - 10], size: 330 }),
      },
      hidden,
    ),
    scene7: group(
      { ...ward(7), b7: figure(tailor, HERE), wawa: carried('ragDoll', { at: [95, -260], size: 140 }) },
      hidden,
    ),
    scene8: group(
      {
        ...ward(8),
        b8: figure(matron, { at: [255, GROUND + 30], scale: 0.9 }),
        yizi: picture('officeChair', { stands: [70, GROUND], size: 190 }),
        after_8: picture('ragDoll', { at: [70, -285], size: 170, hidden: true }),
        yizi_box: area([200, 280], { at: [70, -330] }),
      },
      hidden,
    ),
    after_win: group({ street: picture(backdrop('street', 'day')), baoan: figure(guard, HERE) }, hidden),
    nv: figure(doctor, { at: [-190, GROUND], scale: 0.95 }),
    nv_box: area([220, 520], { at: [-190, -210] }),
    tihuan: carried(undefined, { at: [-190, -205], size: [150, 190], inHand: 'ragDoll', hidden: true }),
  },
});
