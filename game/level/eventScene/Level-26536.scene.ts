// The ninth prince of a schoolboy's dreams can do at once what the boy learns in the evening. Eight elder brothers hear about it.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { chapter, storey } from './chapters.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const [COURT, ROOM] = [-95, -625];

const DIPLOMA = drawProp('certificate', { text: '毕业证' });

/** The lessons, as they lie in a hand. */
const LESSONS = [
  'draw:sprayBottle',
  'open-book',
  'draw:writingBrush',
  'draw:spatula',
  'stethoscope',
  DIPLOMA,
  'globe-showing-asia-australia',
  'boxing-glove',
  drawProp('laptop', { on: 1 }),
  'draw:turtleShell',
];
const [LAPTOP, SHELL] = [8, 9];
const slotOf = (i: number) => `learns${i + 1}`;
const slots = Object.fromEntries(
  LESSONS.map((icon, i) => [slotOf(i), { icon, at: 'handRight', size: 120, hidden: true } as const]),
);
const shows = (i: number) => ({
  shows: [slotOf(i)],
  hides: LESSONS.map((_, one) => slotOf(one)).filter(one => one !== slotOf(i)),
});
const acts = (line: string, motion: 'talk' | 'handsOnHips', count: number) =>
  Object.fromEntries(
    LESSONS.slice(0, count).map((_, i) => [`at_${line}${i + 1}`, { motion, mood: 'happy', ...shows(i) } as const]),
  );

const boy = person('schoolboy', {
  mood: 'sleepy',
  slots,
  acts: {
    ...acts('', 'talk', 9),
    at_11: { motion: 'talk', mood: 'happy', ...shows(SHELL) },
    at_12: { motion: 'talk', mood: 'happy', ...shows(LAPTOP) },
  },
});
const ninth = person('boy', {
  wears: 'emperor',
  color: 'teal',
  hair: 'topknot',
  hairColor: 'black',
  mood: 'bored',
  slots,
  acts: {
    ...acts('praise', 'handsOnHips', 8),
    at_12_2: { motion: 'handsOnHips', mood: 'happy', ...shows(LAPTOP) },
  },
});
const emperor = person('emperor', {
  mood: 'bored',
  pose: 'sit',
  acts: {
    at_praise1: { motion: 'point', mood: 'angry' },
    at_11_2: { motion: 'pointLeft', mood: 'angry' },
    at_12_2: { motion: 'pointLeft', mood: 'angry' },
    at_win: { motion: 'clap', mood: 'joy' },
    at_win2: { motion: 'run', mood: 'joy', pose: 'stand' },
  },
});
/** Eight hundred of them, more or less. */
const reports = drawing(
  () =>
    repeat(
      14,
      i =>
        rect((i * 7) % 12, i * 15, 108, 14, '#fff7e0', 2) +
        rect((i * 7) % 12, i * 15, 108, 5, ['#c7443b', '#3f6fb0', '#e8b23d'][i % 3]!, 2),
    ),
  () => ({ x: 0, y: 0, width: 120, height: 208 }),
);
const prince9 = { wears: 'emperor', color: 'teal', hair: 'topknot', hairColor: 'black' } as const;
const COLOURS = ['wine', 'purple', 'blue', 'green', 'orange', 'plum', 'navy', 'brown'] as const;
const prince = (i: number) =>
  person('prince', {
    wears: 'scholar',
    color: COLOURS[i]!,
    hair: 'topknot',
    hairColor: 'black',
    mood: i % 2 ? 'smug' : 'bored',
    acts: { leaves: { motion: 'cry', mood: 'cry' } },
  });

export default eventScene({
  id: 26536,
  name: '九皇子补习班',
  title: '帮九皇子超过八个哥哥',
  loses: { at: 1, seconds: 300 },
  levelType: '动脑',
  view: { at: [0, 70], width: 750 },
  bubbles: {
    nan_talk: { at: [20, -265], who: 's2_l_nan' },
    huangshagn_talk: { at: [0, 260], who: 'huangshang' },
    jiu_talk: { at: [-175, 150], who: 's2_r_xiaohai' },
    xin_talk: { at: [0, 130], who: 'xindi' },
    tai_talk: { at: [130, 185], who: ['huangzi3', 'huangzi6', 'huangzi8'] },
  },
  lines: {
    start: ['nan_talk', '我成九皇子了，脑子是空的'],
    start2: ['huangshagn_talk', '算卦的朕赶了，这些蹦的谁来赶'],
    wish_1: ['huangshagn_talk', '谁在啃朕的龙袍，还会蹦'],
    wish_2: ['huangshagn_talk', '敌军到城下了，谁去讲讲道理'],
    wish_3: ['huangshagn_talk', '这奏折谁写的，朕当是虫爬的'],
    wish_5: ['huangshagn_talk', '朕落枕三天，看谁都是歪的'],
    wish_7: ['huangshagn_talk', '船队不敢出海，怕从边上掉下去'],
    scene2: ['huangshagn_talk', '就剩老九了，治国的事他问谁'],
    lift_s2_l_wugui: ['huangshagn_talk', '又来个算卦的？朕见一个赶一个'],
    throne: ['huangshagn_talk', '朕还坐着，谁急着治国呢'],
    praise1: ['huangshagn_talk', '九弟把蝗虫都熏跑了'],
    praise2: ['huangshagn_talk', '九弟三句话劝退了敌军'],
    praise3: ['huangshagn_talk', '九弟的字，朕不用猜'],
    praise4: ['huangshagn_talk', '九弟炒的蛋，御厨都哭了'],
    praise5: ['huangshagn_talk', '朕落枕，九弟一治就好'],
    praise6: ['huangshagn_talk', '九弟连明年的事都背过'],
    praise7: ['huangshagn_talk', '九弟说地是圆的，你说你饿了'],
    praise8: ['huangshagn_talk', '九弟打跑了老虎，你怕猫'],
    wish_4: ['huangshagn_talk', '御厨又炒糊了，朕饿到下午'],
    wish_6: ['huangshagn_talk', '算命的朕赶跑了，明年的事问谁去'],
    wish_8: ['huangshagn_talk', '谁家的大猫，进来就舔嘴'],
    late: ['nan_talk', '闹钟响了，我还没当上皇帝'],
    win: ['huangshagn_talk', '国库满了，粮仓也满了'],
    win2: ['huangshagn_talk', '老九，皇位归你，朕放假了'],
    win3: ['xin_talk', '作业写完了，咋又来八百本奏折'],
    win4: ['xin_talk', '每本都要家长签字，我爹呢'],
  },
  steps: [
    ...chapter(1, [
      { id: 1, tips: '拖动喷壶给男孩', says: ['nan_talk', '生物课，专治虫子'] },
      { id: 2, tips: '拖动兵书给男孩', says: ['nan_talk', '兵法好，还有插图'] },
      { id: 3, tips: '拖动毛笔给男孩', says: ['nan_talk', '练字，老师说我写的是虫'] },
      { id: 4, tips: '双击打开窗户，|拖动锅铲给男孩', says: ['nan_talk', '学个炒蛋，少点外卖'] },
      { id: 5, tips: '拖动听诊器给男孩', says: ['nan_talk', '听听，肚子说它饿了'] },
      { id: 6, tips: '下滑打开抽屉，|拖动历史毕业证给男孩', says: ['nan_talk', '学过历史，后面的事我都知道'] },
      { id: 7, tips: '拖动地球仪给男孩', says: ['nan_talk', '地球是圆的，先别告诉他们'] },
      { id: 8, tips: '拖动拳击手套给男孩', says: ['nan_talk', '练拳，先打败瞌睡'] },
      {
        id: 12,
        extra: true,
        trap: true,
        unless: [1, 2, 3, 4, 5, 6, 7, 8],
        errorTips: '您已游戏失败，哥哥们走之前不能拖动电脑给男孩',
        says: [
          ['nan_talk', '治国太难，我搜一下'],
          ['huangshagn_talk', '朕还坐着呢，你治什么国'],
        ],
      },
    ]),
    ...chapter(2, [{ id: 9, tips: '长按打开电脑，|拖动电脑给男孩', says: ['nan_talk', '治国太难，我搜一下'] }]),
    {
      id: 11,
      trap: true,
      errorTips: '您已游戏失败，不能拖动龟壳给男孩',
      says: [
        ['nan_talk', '算了一卦，明天不用上学'],
        ['huangshagn_talk', '传旨，老九降成老十'],
      ],
    },
  ],
  vain: {
    before_scene2: {
      s2_l_nan: { s2_l_diannao: ['nan_talk', '哥哥们还在，轮不到我治国'] },
      duiwu: ['tai_talk', '我们不补课，我们排队'],
    },
    s2_l_nan: { s2_l_diannao: ['nan_talk', '它还没开机，长按一下'], else: ['nan_talk', '我脑子空着呢，装点啥吧'] },
    after_scene2: { s2_l_nan: ['nan_talk', '脑子快满了，还差一门治国'] },
    huangshang: ['huangshagn_talk', '朕有九个儿子，能用的没几个'],
    s2_r_xiaohai: ['jiu_talk', '别看我，下面那个还没学会'],
    huangzi: ['tai_talk', '我们不补课，我们排队'],
    s2_l_chuang_close: ['nan_talk', '窗外谁家在炒菜，锅铲直响'],
    chouti_box: ['nan_talk', '考过的都塞抽屉里了'],
    s2_l_chuang_open: ['nan_talk', '关窗吧，隔壁炒菜太香'],
    s2_l_chouti: ['nan_talk', '别翻了，下面是零食'],
    s2_l_wugui: ['huangshagn_talk', '算卦的，朕上个月刚赶走'],
    brought: ['nan_talk', '得我先学会，那边才会'],
  },
  game: {
    room: storey(backdrop('bedroom', 'evening'), [-900, -125], 330),
    palace: storey(backdrop('palace'), [-115, 900], 110),
    duiwu: area([280, 320], { at: [215, 60] }),
    huangzi: group(
      Object.fromEntries(
        Array.from({ length: 8 }, (_, i) => 7 - i).map(i => [
          `huangzi${i + 1}`,
          figure(prince(i), { at: [70 + i * 36, COURT + i * 5], scale: 0.5 }),
        ]),
      ) as { readonly [name in `huangzi${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8}`]: ReturnType<typeof figure<'leaves', never>> },
    ),
    huangshang: figure(emperor, { at: [0, 45], scale: 0.5 }),
    before_1: group({
      huang1: picture('icon:cricket', { at: [-16, 112], size: 50 }),
      huang2: picture('icon:cricket', { at: [-74, 206], size: 44, angle: 24 }),
      huang3: picture('icon:cricket', { at: [-104, -30], size: 54 }),
    }),
    before_8: picture('icon:tiger', { stands: [-305, -40], size: 130 }),
    s2_r_xiaohai: figure(ninth, { at: [-190, COURT], scale: 0.6 }),
    s2_l_chuang_open: picture(drawProp('window', { open: 1 }), { at: [-255, -235], size: 180, hidden: true }),
    s2_l_guochan: carried('spatula', { at: [-255, -250], size: 110, hidden: true }),
    s2_l_chuang_close: touched('window', { at: [-255, -235], size: 180 }),
    s2_l_chouti: picture(drawProp('nightstand', { open: 1 }), { stands: [285, -520], size: 150, hidden: true }),
    s2_l_zhengshu2: carried(DIPLOMA, { at: [285, -400], size: 110, hidden: true }),
    chouti_box: touched('nightstand', { stands: [285, -520], size: 150 }),
    s2_l_nan: figure(boy, { at: [0, ROOM], scale: 0.82 }),
    s2_l_shachognji: carried('sprayBottle', { at: [-320, -420], size: 64, reach: [84, 120] }),
    s2_l_bingshu: carried('icon:open-book', { at: [-215, -430], size: 100 }),
    s2_l_bi: carried('writingBrush', { at: [-120, -560], size: 110 }),
    s2_l_tignzhenqi: carried('icon:stethoscope', { at: [-310, -570], size: 104 }),
    s2_l_dieqiuyi: carried('icon:globe-showing-asia-australia', { at: [-215, -570], size: 96 }),
    s2_l_quangtao: carried('icon:boxing-glove', { at: [140, -575], size: 104 }),
    s2_l_wugui: carried('turtleShell', { at: [150, -420], size: 104 }),
    diannao_guan: picture('laptop', { at: [275, -590], size: 140 }),
    s2_l_diannaopingmu: picture(drawProp('laptop', { on: 1 }), { at: [275, -590], size: 140, hidden: true }),
    s2_l_diannao: carried(undefined, { at: [275, -590], size: [140, 110] }),
    scene1: group(
      {
        yuanzi: picture(backdrop('palace', 'night')),
        laoshi: figure(
          person('boy', {
            ...prince9,
            slots: { saoba: { icon: 'broom', at: 'handRight', size: 200 } },
            acts: { animation: { motion: 'wipe', mood: 'sad' } },
          }),
          { at: [0, -430] },
        ),
      },
      { hidden: true },
    ),
    scene3: group(
      {
        dadian: picture(backdrop('palace')),
        xindi: figure(
          person('boy', {
            ...prince9,
            pose: 'sit',
            acts: { animation: { motion: 'scared', mood: 'shocked' }, at_win4: { motion: 'cry', mood: 'cry' } },
          }),
          {
            at: [0, -235],
            scale: 0.95,
          },
        ),
        ...Object.fromEntries(
          [-310, -185, 185, 310, -250, 250].map((x, i) => [
            `zouzhe${i}`,
            picture(reports, { at: [x, i < 4 ? -245 : -365], size: [120, 208] }),
          ]),
        ),
      },
      { hidden: true },
    ),
  },
});
