// A grandmother wants grandchildren, and everybody pays for it. Who gives
// her a home of her own is rid of the question; who moves in with her isn't.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  carried,
  figure,
  group,
  picture,
  portrait,
  shelf,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { eventScene } from './eventScene.scene.ts';
import { border, half } from './halves.scene.ts';

const hidden = true;
const [FLOOR, GROUND] = [-440, -430];
const idle = (mood: 'neutral' | 'worried' | 'happy' | 'smug' | 'bored' | 'joy') => ({ motion: 'idle', mood }) as const;
const notes = (count: number, name: string, x = 0) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i) => [
      `${name}${i}`,
      carried('banknotes', { at: [x + (i - (count - 1) / 2) * 115, -590], size: 100, reach: [108, 88] }),
    ]),
  );

/** With this step she gets a new dress. */
const grannyUntil = (step: 17 | 32) =>
  person('oldWoman', {
    wears: 'nothing',
    shoes: 'loafers',
    shoeColor: 'brown',
    slots: {
      [`before_${step}`]: { wear: 'cardigan', color: 'plum' },
      [`after_${step}`]: { wear: 'palace', color: 'red', hidden },
      after_24: { icon: 'red-envelope', at: 'handRight', size: 110, hidden },
    },
    acts: { animation: idle('smug'), cui: { motion: 'argue', mood: 'happy' } },
  });
const granny = person('oldWoman', {
  color: 'plum',
  acts: { animation: idle('smug'), cui: { motion: 'argue', mood: 'happy' } },
});
const inRed = person('oldWoman', {
  wears: 'palace',
  color: 'red',
  acts: { animation: idle('smug'), cui: { motion: 'argue', mood: 'happy' } },
});
const bankbook = drawing(
  () => rect(0, 0, 150, 104, '#b3242f', 10) + rect(0, 0, 18, 104, '#8c1822', 8) + rect(34, 74, 98, 6, '#ffd98a', 3),
  () => ({ x: 0, y: 0, width: 150, height: 104 }),
);
const husband = person('man', {
  color: 'sky',
  acts: {
    animation: idle('worried'),
    at_18: { motion: 'carry', mood: 'happy' },
    at_24: { motion: 'idle', mood: 'shocked' },
  },
});
const wife = person('woman', {
  color: 'orange',
  acts: {
    animation: idle('worried'),
    at_22: { motion: 'handsOnHips', mood: 'smug' },
    at_24: { motion: 'shake', mood: 'dizzy' },
    yun: { motion: 'shake', mood: 'dizzy' },
  },
});
const lawyer = person('clerk', {
  slots: { bao: { icon: 'briefcase', at: 'handRight', size: 110 }, yan: { look: 'glasses' } },
  acts: { animation: idle('neutral') },
});
/** She looks at her mother-in-law, and rolls her eyes. */
const lookingDown = group({
  kuang: picture('icon:framed-picture', { size: 215 }),
  xiang: picture(portrait(person('woman', { color: 'orange', mood: 'bored' })), { size: 146 }),
});

export default eventScene({
  id: 26240,
  name: '奶奶又催生了',
  title: '花钱让奶奶别再催生',
  loses: { at: 1, seconds: 150 },
  levelType: '动脑',
  sounds: { jiuhuche: { sound: 'alarm' }, once_6_2: { sound: 'slap' } },
  view: { at: [0, -190], width: 740 },
  messageAt: [0, 330],
  bubbles: {
    xin_talk: { at: [-110, 150], who: 'lang' },
    popo1_talk: { at: [-240, -120], who: 's2_popo' },
    xifu_talk: { at: [-90, -60], who: 's2_l_1_xifu' },
    mama1_talk: { at: [190, -60], who: 's2_r_1_mama', tail: 'right' },
    nan_talk: { at: [-240, 160], who: ['s7_nan', 's6_nan'] },
    nv_talk: { at: [-60, 150], who: ['s3_nv', 's6_mama'] },
    popo_talk: { at: [230, 130], who: ['popo8', 's3_popo', 's7_popozuo', 's6_popo'], tail: 'right' },
    lvshi_talk: { at: [-230, 140], who: 's8_lvshi' },
    erzi_talk: { at: [-150, -145], who: 's6_erzi' },
    hai_talk: { at: [-40, 40], who: ['hai3', 'hai4', 'hai5'], voice: 'boy' },
  },
  vain: {
    before_1: { s1_xin: ['xin_talk', '份子钱呢，空手不让坐'] },
    before_3: { s2_l_1_shuangren: ['popo1_talk', '娶媳妇，还差彩礼呢'] },
    s2_l_1_shuangren: ['popo1_talk', '钱给我媳妇，我去洗碗'],
    s2_r_1_mama: { brought: ['mama1_talk', '我不缺，墙上的股票缺'] },
    after_6: {
      s2_l_1_shuangren: ['popo1_talk', '房子都归她了，钱给我也没门'],
      s2_l_1_xifu: { brought: ['xifu_talk', '我房子都有了，给隔壁吧'] },
    },
    after_11: {
      s2_r_1_mama: { brought: ['mama1_talk', '涨了涨了，别挡着我看'] },
      s2_qiang: { brought: ['mama1_talk', '墙吃饱了，别喂了'] },
    },
    s3_nan: { brought: ['nv_talk', '我们搬哪，妈就跟到哪'] },
    s3_nv: { brought: ['nv_talk', '我们搬哪，妈就跟到哪'] },
    s6_jiuping: ['nan_talk', '这瓶，我跟她说是醋'],
    s6_nan: { money22: ['nan_talk', '我收了，我也生不出来呀'] },
    s6_erzi: { brought: ['erzi_talk', '这个我咬不动'] },
    s7_nan: { brought: ['nan_talk', '给我妈吧，看她还催不催'] },
    s7_mama: { brought: ['nan_talk', '给我妈吧，看她还催不催'] },
    s6_mama: { brought: ['nv_talk', '先不急，看看妈出多少'] },
    after_17: { s6_popo: { brought: ['popo_talk', '够穿了，再给我又想催了'] } },
    after_18: { s6_nan: { brought: ['nan_talk', '工资发过了，我先去干活'] } },
  },
  lines: {
    start: ['xin_talk', '我们结婚啦，先收红包再敬酒'],
    scene2: ['popo1_talk', '人家都娶了，我家还缺个洗碗的'],
    scene2_2: ['mama1_talk', '我也缺钱，他打呼噜，股票都震跌了'],
    scene5_2: ['nv_talk', '谁收了钱，谁说了算'],
    wish_4: ['popo1_talk', '我家规矩，谁管钱谁不洗碗'],
    wish_5: ['xifu_talk', '碗干净了，地还粘鞋呢'],
    wish_6: ['xifu_talk', '房本上，咋还是你俩的名'],
    wish_12: ['mama1_talk', '里屋那台拖拉机，能退货吗'],
    wish_11: ['mama1_talk', '墙上那条线，天天往地里钻'],
    wish_17: ['popo_talk', '隔壁奶奶换新衣，嘴都没空催'],
    wish_16: ['nan_talk', '孩子半夜饿了，我半夜也渴'],
    wish_18: ['nan_talk', '谁给我发点工资，我啥都干'],
    scene3: ['popo_talk', '结婚三天了，我孙子呢'],
    lai: ['nv_talk', '妈，碗还没洗呢'],
    lai_2: ['popo_talk', '一屋子人真好，我一个人催谁去'],
    scene4: ['popo_talk', '房子真大，再来一个也住得下'],
    scene5: ['popo_talk', '都挺好，二胎的钱我来出'],
    '2101': ['nan_talk', '工资都在这，妈你别催了'],
    '2102': ['nan_talk', '又挣了点，这回别催了吧'],
    cui: ['popo_talk', '好好好，再生一个就不催了'],
    cui_2: ['popo_talk', '两个哪够，凑桌麻将呀'],
    cui_3: ['popo_talk', '三缺一，再来一个'],
    '2001': ['lvshi_talk', '她说墙上清静，存折给孩子'],
    '2501': ['lvshi_talk', '您那份，是一张捂嘴用的口罩'],
    '2002': ['popo_talk', '存折给我，我替孙子存着'],
    '2003': ['hai_talk', '奶奶小点声，妈在墙上瞪您呢'],
    '2502': ['hai_talk', '奶奶天天催，我带妈搬走了'],
    late: ['', '奶奶等不及，先把孙子的书包买了'],
    win: ['popo_talk', '我自己生？那我先去报个老年大学'],
    win2: ['nv_talk', '学费我出，报八年的'],
  },
  steps: [
    ...chapter(1, [
      {
        id: 1,
        tips: '拖动红包给新人',
        takes: 'hongbao',
        onto: 's1_xin',
        says: ['xin_talk', '八十八，够办两桌，一桌站着吃'],
      },
    ]),
    ...chapter(2, [
      {
        id: 3,
        tips: '拖动钞票给婆婆和儿子',
        takes: 'money2',
        onto: 's2_l_1_shuangren',
        says: ['popo1_talk', '彩礼齐了，媳妇进门'],
      },
      {
        id: 4,
        tips: '拖动钞票给媳妇',
        takes: 'money2',
        onto: 's2_l_1_xifu',
        after: 3,
        says: ['popo1_talk', '媳妇管钱，那碗我来洗'],
      },
      {
        id: 5,
        tips: '拖动钞票给媳妇',
        takes: 'money2',
        onto: 's2_l_1_xifu',
        after: 4,
        says: ['popo1_talk', '地也拖了，您坐，别脏了鞋'],
      },
      {
        id: 6,
        tips: '拖动钞票给媳妇',
        takes: 'money2',
        onto: 's2_l_1_xifu',
        after: 5,
        says: [
          ['xifu_talk', '房子写我名了，你俩住门口'],
          ['popo1_talk', '开开门，碗还没洗完呢'],
        ],
      },
      {
        id: 12,
        tips: '拖动钞票给右边的妈妈',
        takes: 'money2',
        onto: 's2_r_1_mama',
        says: ['mama1_talk', '离了婚，打呼噜的都没了'],
      },
      {
        id: 11,
        tips: '拖动钞票到右边的墙',
        takes: 'money2',
        onto: 's2_qiang',
        says: ['mama1_talk', '钱放我这，自己会长大'],
      },
    ]),
    ...chapter(3, [
      { id: 7, tips: '拖动房子给奶奶', takes: 'fangzi', onto: 's3_popo', says: ['popo_talk', '给我单住？那我催墙去'] },
    ]),
    ...chapter(4, [
      {
        id: 16,
        tips: '拖动钞票到酒瓶',
        takes: 'money6',
        onto: 's6_jiuping',
        says: ['nan_talk', '酒换成奶粉，半夜也能喝'],
      },
      { id: 17, tips: '拖动钞票给奶奶', takes: 'money6', onto: 's6_popo', says: ['popo_talk', '新衣服呀，今天不催了'] },
      { id: 18, tips: '拖动钞票给丈夫', takes: 'money6', onto: 's6_nan', says: ['nan_talk', '请了个保姆，原来就是我'] },
    ]),
    ...chapter(5, [
      {
        id: 22,
        tips: '拖动奶奶的红包给妻子',
        takes: 'money22',
        onto: 's6_mama',
        says: ['nv_talk', '钱我收下，二胎您自己生'],
      },
    ]),
    {
      id: 24,
      trap: '您已游戏失败，不能拖动红包给奶奶',
      takes: 'money22',
      onto: 's6_popo',
      after: [16, 17, 18],
      says: [
        ['popo_talk', '钱归我，那我说了算，生三个'],
        ['nv_talk', '三个？我先晕为敬'],
      ],
    },
    { id: 31, extra: true, takes: 'money7', onto: 's7_desk' },
    { id: 32, extra: true, takes: 'money7', onto: 's7_popozuo' },
    { id: 33, extra: true, takes: 'money7', onto: 's7_old_bg' },
  ],
  things: { money22: { what: 'icon:red-envelope', at: [120, -590], size: 110, behind: [16, 17, 18] } },
  game: {
    scene1: group({
      li: picture(backdrop('wedding')),
      s1_xin: area([330, 560], { at: [0, -150] }),
      lang: figure(person('groom', { acts: { animation: idle('joy') } }), { at: [-110, GROUND] }),
      niang: figure(person('bride', { acts: { animation: idle('joy') } }), { at: [110, GROUND] }),
      hongbao: carried('icon:red-envelope', { at: [0, -590], size: 110 }),
    }),
    scene2: group(
      {
        before_6: half('left', backdrop('room', 'evening')),
        after_6: half('left', backdrop('livingRoom'), { hidden }),
        s2_l_1_shuangren: area([170, 380], { at: [-285, -260] }),
        after_3: group(
          {
            s2_l_1_xifu: figure(
              person('woman', {
                wears: 'nothing',
                slots: {
                  before_5: { wear: 'modern', color: 'red' },
                  after_5: { wear: 'evening', color: 'red', hidden },
                },
                acts: { animation: idle('neutral'), at_4: idle('smug'), at_6: { motion: 'handsOnHips', mood: 'smug' } },
              }),
              { at: [-85, FLOOR], scale: 0.72 },
            ),
          },
          { hidden },
        ),
        before_6_2: group({
          gong: figure(
            person('man', { color: 'sky', acts: { animation: idle('bored'), at_6: { motion: 'cry', mood: 'cry' } } }),
            { at: [-320, FLOOR + 40], scale: 0.62 },
          ),
          s2_popo: figure(
            person('oldWoman', {
              color: 'plum',
              slots: {
                after_4: { wear: 'apron', color: 'white', hidden },
                wan: { icon: 'draw:bowl', at: 'handRight', size: 80, hidden },
                after_5: { icon: 'draw:mop', at: 'handRight', size: 170, turn: 90, hidden },
              },
              acts: {
                animation: idle('smug'),
                at_4: { motion: 'wipe', mood: 'worried', shows: ['wan'] },
                at_5: { motion: 'wipe', mood: 'worried', hides: ['wan'] },
                at_6: { motion: 'cry', mood: 'cry', hides: ['after_5'] },
              },
            }),
            { at: [-240, FLOOR], scale: 0.66 },
          ),
        }),
        before_11: group({
          zu: half('right', backdrop('room')),
          s2_r_chart_old: picture('icon:chart-decreasing', { at: [270, 110], size: 130 }),
        }),
        after_11: group(
          {
            xin2: half('right', backdrop('office')),
            s2_r_chart_new: picture('icon:chart-increasing', { at: [270, 110], size: 150 }),
          },
          { hidden },
        ),
        s2_qiang: area([200, 200], { at: [260, 110] }),
        s2_r_1_mama: figure(
          person('mother', {
            wears: 'nothing',
            slots: {
              before_12: { wear: 'apron' },
              qian_12: { wear: 'blouseAndSkirt' },
              after_12: { look: 'sunglasses', hidden },
            },
            acts: { animation: idle('worried'), at_12: { motion: 'dance', mood: 'joy' } },
          }),
          { at: [190, FLOOR], scale: 0.74 },
        ),
        xian: border,
        jia2: shelf,
        money2: group(notes(6, 'q2_')),
      },
      { hidden },
    ),
    scene3: group(
      {
        ting: picture(backdrop('livingRoom')),
        s3_nan: figure(husband, { at: [-240, GROUND] }),
        s3_nv: figure(wife, { at: [-60, GROUND] }),
        s3_popo: figure(granny, { at: [230, GROUND], starts: 'cui', hidden }),
        fangzi: carried('icon:house', { at: [-190, -575], size: 130 }),
        btn_he_panfang: touched([330, 110], { at: [150, -575], hidden }, { anniu: button('搬去跟奶奶住', [330, 110]) }),
      },
      { hidden },
    ),
    scene4: group(
      {
        wu: picture(backdrop('livingRoom', 'evening')),
        s6_nan: figure(husband, { at: [-250, GROUND] }),
        s6_mama: figure(wife, { at: [-60, GROUND] }),
        s6_popo: figure(grannyUntil(17), { at: [235, GROUND] }),
        s6_erzi: figure(person('boy', { acts: { animation: idle('happy') } }), {
          at: [-150, GROUND - 30],
          scale: 0.62,
        }),
        zhuo: picture('table', { stands: [90, -470], size: 150 }),
        before_16: group({ s6_jiuping: picture('wineBottle', { stands: [90, -402], size: 110 }) }),
        after_16: picture('icon:baby-bottle', { at: [90, -359], size: 84, angle: -45, hidden }),
        money6: group(notes(3, 'q6_', -130)),
      },
      { hidden },
    ),
    scene7: group(
      {
        before_33: group({
          s7_old: picture(backdrop('room', 'evening')),
          s7_old_chart: picture('icon:chart-decreasing', { at: [-40, 200], size: 130 }),
        }),
        after_33: group(
          {
            s7_new: picture(backdrop('livingRoom')),
            s7_new_chart: picture('icon:chart-increasing', { at: [156, 338], size: 190 }),
          },
          { hidden },
        ),
        s7_old_bg: area([330, 200], { at: [-150, 200] }),
        s7_nan: figure(husband, { at: [-270, GROUND], hidden }),
        s7_mama: figure(wife, { at: [-90, GROUND] }),
        hai1: figure(person('girl', { acts: { animation: idle('happy') } }), {
          at: [-175, GROUND - 30],
          scale: 0.7,
          hidden,
        }),
        hai2: figure(person('boy', { acts: { animation: idle('happy') } }), {
          at: [0, GROUND - 30],
          scale: 0.7,
          hidden,
        }),
        s7_popozuo: figure(grannyUntil(32), { at: [255, GROUND] }),
        s7_desk: area([180, 170], { at: [110, -360] }),
        zhuo7: picture('table', { stands: [110, -460], size: 170 }),
        before_31: picture('rice', { at: [110, -335], size: 80 }),
        after_31: picture('hotpot', { at: [110, -325], size: 120, hidden }),
        money7: group({
          q7_0: carried('banknotes', { at: [0, -590], size: 100, reach: [108, 88], hidden }),
          q7_1: carried('banknotes', { at: [0, -590], size: 100, reach: [108, 88], hidden }),
          q7_2: carried('banknotes', { at: [0, -590], size: 100, reach: [108, 88], hidden }),
        }),
      },
      { hidden },
    ),
    scene8: group(
      {
        ting8: picture(backdrop('livingRoom', 'evening')),
        xiang8: group({ yizhao: lookingDown }, { at: [157, 285], scale: 1.3 }),
        s8_lvshi: figure(lawyer, { at: [-200, GROUND], hidden }),
        hai3: figure(person('girl', { acts: { animation: idle('bored') } }), { at: [-75, GROUND], scale: 0.7 }),
        s8_nan: figure(person('man', { color: 'sky', acts: { animation: idle('worried') } }), { at: [130, GROUND] }),
        hai4: figure(person('boy', { acts: { animation: idle('bored') } }), { at: [25, GROUND], scale: 0.7 }),
        popo8: figure(inRed, { at: [250, GROUND], scale: [-1, 1] }),
        s8_money: picture(
          bankbook,
          { at: [-300, -235], size: 100, hidden },
          { zi: words('存折', { letters: 36, color: '#ffe9b0' }, { at: [8, 14] }) },
        ),
        kouzhao: picture('faceMask', { at: [250, -128], size: 96, hidden }),
      },
      { hidden },
    ),
    scene9: group(
      {
        ting9: picture(backdrop('livingRoom')),
        s9_mama_yizhao: group({ yizhao9: lookingDown }, { at: [157, 285], scale: 1.3 }),
        s9_nan: figure(husband, { at: [-230, GROUND], hidden }),
        popo9: figure(granny, { at: [240, GROUND], scale: [-1, 1] }),
        s9_yiqunxiaohai: group({
          hai5: figure(person('schoolgirl', { acts: { animation: idle('bored') } }), { at: [-30, GROUND], scale: 0.9 }),
          hai6: figure(person('schoolboy', { acts: { animation: idle('bored') } }), { at: [95, GROUND], scale: 0.9 }),
          yizhao3: picture(
            'icon:framed-picture',
            { at: [30, GROUND + 170], size: 150, hidden },
            { face9: picture(portrait(person('woman', { color: 'orange', mood: 'smug' })), { size: 100 }) },
          ),
        }),
      },
      { hidden },
    ),
  },
});
