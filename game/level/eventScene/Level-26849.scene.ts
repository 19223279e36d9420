// She climbs out of a hospital whose bill nobody can pay, eight floors down
// a rope of whatever the others can spare. At the bottom sits the cashier.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  carried,
  figure,
  group,
  picture,
  type Thing,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { chapter } from './chapters.scene.ts';
import { eventScene } from './eventScene.scene.ts';

const hidden = true;
const FEET = -430;
const idle = (mood: 'bored' | 'happy' | 'worried' | 'smug' | 'sleepy' | 'joy' | 'shocked') =>
  ({ motion: 'idle', mood }) as const;
const patient = (
  who: 'man' | 'woman' | 'oldMan' | 'oldWoman',
  color: 'sky' | 'green' | 'pink' | 'yellow',
  x = 190,
  shoes: 'slippers' | 'none' = 'slippers',
) =>
  figure(
    person(who, {
      wears: 'pyjamas',
      color,
      shoes,
      acts: {
        animation: idle('bored'),
        at_s5: idle('smug'),
        at_11: idle('shocked'),
        zou: { motion: 'walk', view: 'side', mood: 'angry' },
      },
    }),
    {
      at: [x, FEET],
      scale: 0.95,
    },
  );
const room = <const T extends Items>(floor: number, wall: Art, things: T): Thing<T> =>
  group({ [`qiang${floor}`]: picture(wall), ...things }, { hidden: floor > 1 }) as unknown as Thing<T>;
const steelPipe = drawing(
  () => rect(-10, -90, 20, 180, '#8d97ab', 6) + rect(-5, -86, 5, 172, '#dbe1ec', 2),
  () => ({ x: -10, y: -90, width: 20, height: 180 }),
);
/** The belt as it is worn. */
const worn = drawing(
  () =>
    rect(-56, -10, 112, 20, '#7a4a2f', 6) + rect(-15, -15, 30, 30, '#f7b733', 5) + rect(-8, -8, 16, 16, '#7a4a2f', 2),
  () => ({ x: -56, y: -15, width: 112, height: 30 }),
);
/** It comes from above the picture. */
const twisted = (long: number) =>
  drawing(
    () => rect(-9, 0, 18, long, '#c9955a', 8) + repeat(long / 20, i => rect(-9, 6 + i * 20, 18, 5, '#9a6a38', 2)),
    () => ({ x: -9, y: 0, width: 18, height: long }),
  );
/** Where her hand is, and so the end of the rope. */
const HAND = [-110, -95] as const;
/** What belongs to the hospital has a price on it. */
const price = (yuan: number) => words(`¥${yuan}`, { letters: 30, color: '#e5405c', rim: '#ffffff' }, { at: [0, -66] });
/** So much longer is it with each thing. */
const PIECE = 62;
const rope = (floor: number, what: Parameters<typeof picture>[0], size = 74) =>
  group(
    {
      [`jie${floor}`]: picture(twisted(440), { size: [10, 78] }),
      [`wu${floor}`]: picture(what, { size, angle: floor % 2 ? 70 : 110 }),
    },
    { at: [0, 35 - floor * PIECE], hidden },
  );

const heroine = person('woman', {
  wears: 'pyjamas',
  color: 'red',
  hair: 'ponytail',
  slots: { nv1dianji: { icon: 'draw:massager', at: 'handLeft', size: 80, hidden } },
  acts: {
    animation: { motion: 'holdUp', mood: 'worried' },
    animation2: idle('worried'),
    animation3: { motion: 'attack', mood: 'angry', shows: ['nv1dianji'] },
  },
});

const WARDROBE = { stands: [25, -230], size: [150, 330] } as const;
const SICKROOM_WARDROBE = { stands: [170, -400], size: [270, 560] } as const;

export default eventScene({
  id: 26849,
  name: '八间病房闯关',
  title: '帮她接绳子下楼',
  levelType: '动脑',
  loses: { at: 1, seconds: 180 },
  view: { at: [0, -90], width: 740 },
  messageAt: [0, 330],
  bubbles: {
    nv_talk: { at: [-215, 130], who: 'nvzhu' },
    bing_talk: { at: [205, 130], who: ['b1', 'b2', 'b4', 'bingren5', 's5_nan_box', 'b7'], tail: 'right' },
    nvbing_talk: { at: [205, 130], who: 's3_nv_box', tail: 'right' },
    chou_talk: { at: [205, 160], who: 's8_xiaochou', tail: 'right' },
  },
  vain: {
    jiusheng: ['nv_talk', '八百一根，绳没长，账单先长了'],
    bengdai: ['nv_talk', '医院的五百一卷，缠不起'],
    zhi: ['nv_talk', '厕纸三百，难怪没人上厕所'],
    tingzhen: ['nv_talk', '听一下九百，快别让它听见我'],
    nvzhu: { s5_zhenguan: ['nv_talk', '别扎我，我是来逃的'] },
    shengzi: { s7_dianjiqi: ['nv_talk', '绳子不酸，递给我'] },
    s3_yifu: ['nv_talk', '她盯着这裙子呢，我可不敢抢'],
    s5_zhenguan: ['nv_talk', '这个接不上绳子'],
    s1_yifu: ['nv_talk', '衣服递给我，我来接绳子'],
    s3_nv_box: ['nvbing_talk', '没件像样的衣服，我不出门'],
    s5_nan_box: ['bing_talk', '护士呢，我还没打针'],
    after_s3: { s3_nv_box: ['nvbing_talk', '我挑口红呢，别催'] },
    after_s5: { s5_nan_box: ['bing_talk', '你谁呀，算了不重要'] },
    b7: { s7_dianjiqi: ['bing_talk', '我不酸，低头数钱的才酸，带上'] },
    b1: { else: ['bing_talk', '拿啥都行，别拿我的病假条'] },
  },
  lines: {
    start: ['nv_talk', '住院三天，账单三万，我得溜'],
    start2: ['nv_talk', '八楼，绳子差一截，谁借我点东西'],
    s3: ['nvbing_talk', '有裙子了，我也出院相亲去'],
    hold_s5_pidai: ['bing_talk', '别拽，我还没打针，清醒着呢'],
    hold_s7_lingdai: ['bing_talk', '这就走？楼下收钱的可不收领带'],
    s5: ['bing_talk', '打完了，我没哭，夸我'],
    s7: ['bing_talk', '按摩仪是我自己的，不记账'],
    '11': ['bing_talk', '我裤子，护士，有人偷裤腰带'],
    '16': ['chou_talk', '站住，没交钱不许走'],
    '17': ['chou_talk', '舒服，左边再来点，你走吧'],
    win: ['chou_talk', '等下，楼上那根绳，一米八百'],
    win2: ['nv_talk', '那我爬回去，还给你'],
    lose: ['chou_talk', '三万二，刷卡还是扫码'],
    late: ['', '又过一天，三万三了'],
  },
  steps: [
    ...chapter(1, [
      {
        id: 1,
        tips: '拖动衣服给女孩',
        takes: 's1_yifu',
        onto: ['nvzhu', 'sheng'],
        gone: true,
        says: ['bing_talk', '拿去，护士问就说飞了'],
      },
    ]),
    ...chapter(2, [
      {
        id: 2,
        tips: '拖动拐杖给女孩',
        takes: 's2_guaizhang',
        onto: ['nvzhu', 'sheng'],
        gone: true,
        says: ['bing_talk', '腿早好了，床睡惯了'],
      },
    ]),
    ...chapter(3, [
      {
        id: 3,
        tips: '左滑柜子，|拖动裙子给女人，再|拖动钢管给女孩',
        takes: 's3_gangguan',
        onto: ['nvzhu', 'sheng'],
        gone: true,
        says: ['nvbing_talk', '钢管带上，我晾被子用的'],
      },
    ]),
    ...chapter(4, [
      {
        id: 4,
        tips: '拖动大爷的拖鞋给女孩',
        takes: 's4_tuoxie',
        onto: ['nvzhu', 'sheng'],
        gone: true,
        says: ['bing_talk', '鞋给你，楼下那位打完针才好说话'],
      },
    ]),
    ...chapter(5, [
      {
        id: 5,
        tips: '先拖动针管给病人，再|拖动皮带给女孩',
        takes: 's5_pidai',
        onto: ['nvzhu', 'sheng'],
        gone: true,
        unless: 's5_zhenguan',
        trap: '您的操作已失误，正确操作为【先拖动针管给病人】',
        says: ['nv_talk', '谢谢您，裤子提好'],
      },
    ]),
    ...chapter(6, [
      {
        id: 6,
        tips: '左滑柜子，|拖动衣服给女孩',
        takes: 's6_yifu',
        onto: ['nvzhu', 'sheng'],
        gone: true,
        says: ['bing_talk', '收钱的低头数一天，脖子都硬了'],
      },
    ]),
    ...chapter(7, [
      {
        id: 7,
        tips: '拖动按摩仪和领带给女孩',
        takes: 's7_lingdai',
        onto: ['nvzhu', 'sheng'],
        gone: true,
        says: ['bing_talk', '领带拿走，院长我装累了'],
      },
    ]),
  ],
  game: {
    scene: group({
      r1: room(1, backdrop('hospital'), {
        b1: patient('man', 'sky'),
        jiusheng: carried('icon:rope', { at: [300, -520], size: 120 }, { jia1: price(800) }),
        s1_yifu: carried('icon:t-shirt', { at: [40, -520], size: 110 }),
      }),
      r2: room(2, backdrop('hospital', 'evening'), {
        b2: patient('oldMan', 'green'),
        bengdai: carried('bandage', { at: [300, -530], size: 110 }, { jia2: price(500) }),
        s2_guaizhang: carried('icon:crutch', { at: [40, -500], size: 110 }),
      }),
      r3: room(3, backdrop('hospital'), {
        s3_guizi: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden }),
        s3_yifu: carried('icon:dress', { at: [25, -50], size: 110, hidden }),
        s3_guizi_box: touched('wardrobe', WARDROBE),
        s3_nv_box: figure(
          person('woman', {
            wears: 'nothing',
            slots: {
              before_s3_yifu: { wear: 'pyjamas', color: 'pink' },
              after_s3_yifu: { wear: 'sundress', color: 'sky', hidden },
            },
            acts: { animation: idle('bored'), at_s3: idle('joy') },
          }),
          { at: [205, FEET], scale: 0.95 },
        ),
        s3_gangguan: carried(steelPipe, { at: [40, -510], size: 18, reach: [90, 180], hidden }),
      }),
      r4: room(4, backdrop('hospital', 'evening'), {
        b4: patient('oldMan', 'yellow', 190, 'none'),
        zhi: carried('icon:roll-of-paper', { at: [30, -540], size: 110 }, { jia4: price(300) }),
        s4_tuoxie: carried('slippers', { at: [190, -430], size: 120 }),
      }),
      r5: room(5, backdrop('hospital'), {
        s5_nan_box: patient('man', 'green'),
        s5_zhenguan: carried('icon:syringe', { at: [30, -540], size: 104 }),
        s5_pidai: carried(worn, { at: [190, -232], size: 112, reach: [120, 80] }),
      }),
      r6: room(6, backdrop('hospital', 'evening'), {
        s6_guizi: picture(drawProp('wardrobe', { open: 1 }), { ...SICKROOM_WARDROBE, hidden }),
        bingren5: figure(person('oldMan', { wears: 'pyjamas', acts: { animation: idle('worried') } }), {
          at: [190, -395],
          scale: 0.8,
          hidden,
        }),
        s6_yifu: carried('icon:coat', { at: [90, -130], size: 110, hidden }),
        s6_guizi_box: touched('wardrobe', SICKROOM_WARDROBE),
      }),
      r7: room(7, backdrop('hospital'), {
        b7: figure(
          person('doctor', {
            slots: { dianji: { icon: 'draw:massager', at: 'handLeft', size: 100 } },
            acts: { animation: idle('smug') },
          }),
          { at: [190, FEET], scale: 0.95 },
        ),
        tingzhen: carried('icon:stethoscope', { at: [310, -540], size: 100 }, { jia7: price(900) }),
        s7_lingdai: carried('necktie', { at: [190, -205], size: 44, reach: [90, 130] }),
        s7_dianjiqi: carried(undefined, { at: [100, -208], size: [90, 110] }),
      }),
      r8: room(8, backdrop('hospitalCorridor'), {
        s8_xiaochou: figure(
          person('clerk', {
            hair: 'curly',
            hairColor: 'red',
            slots: {
              bi: { icon: 'red-circle', at: 'face', size: 40, z: 95 },
              chui: { icon: 'draw:massager', at: 'neck', size: 100, dx: -64, dy: -10, hidden },
            },
            acts: { animation: idle('smug'), animation2: { motion: 'dance', mood: 'joy', shows: ['chui'] } },
          }),
          { at: [215, FEET], scale: 1 },
        ),
        zhuo8: picture('counter', { stands: [225, -500], size: [290, 290] }),
      }),
    }),
    shengzi: group(
      {
        sheng: picture(twisted(900), { at: [0, 450], size: [18, 900] }),
        after_1: rope(1, 'icon:t-shirt'),
        after_2: rope(2, 'icon:crutch'),
        after_3: rope(3, steelPipe, 12),
        after_4: rope(4, 'slippers'),
        after_5: rope(5, 'belt'),
        after_6: rope(6, 'icon:coat'),
        after_7: rope(7, 'necktie', 30),
      },
      { at: HAND },
    ),
    nvzhu: figure(heroine, { at: [-230, FEET], scale: 0.98 }),
    baiping: picture('icon:white-circle', { size: 1900, hidden }),
  },
});
