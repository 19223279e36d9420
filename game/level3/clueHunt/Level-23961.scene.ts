// Guests of a mountain hut lose their phones at night. The yeti has them: his mother has called ninety-nine times.

import { line, path, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  component,
  figure,
  group,
  photoOf,
  picture,
  portrait,
  seatIn,
  words,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy, written } from './clueHunt.scene.ts';

const yeti = animal('bear', {
  color: 'white',
  mood: 'shy',
  acts: { animation2: { motion: 'wave', mood: 'happy' }, phones: { motion: 'talk', mood: 'shy' } },
});
const host = person('farmer', {
  mood: 'smug',
  acts: { animation: { motion: 'talk', mood: 'smug' } },
});
const granny = animal('bear', {
  color: 'grey',
  mood: 'angry',
  acts: { animation: { motion: 'argue', mood: 'angry' } },
});
const sleeper = person('man', { mood: 'asleep', pose: 'desk', wears: 'pyjamas' });
const tuft = drawing(
  () =>
    path(
      'M48 104C34 74 22 48 4 30C28 38 40 54 48 72C42 44 44 22 54 4C66 24 66 46 62 72C72 50 86 38 108 32C90 48 76 74 66 104Z',
      '#ffffff',
      'stroke="#a79fc0" stroke-width="5" stroke-linejoin="round"',
    ),
  () => ({ x: 0, y: 0, width: 112, height: 108 }),
);
/** From under the window into the socket. */
const cable = drawing(
  () =>
    path(
      'M6 0C0 60 40 90 78 66C96 54 104 52 120 52',
      'none',
      'stroke="#433b6b" stroke-width="8" stroke-linecap="round"',
    ) + path('M112 38H140V66H112ZM140 44H152V49H140ZM140 56H152V61H140Z', '#433b6b'),
  () => ({ x: 0, y: 0, width: 152, height: 84 }),
);
/** Wound round the phone. */
const tape = drawing(
  () =>
    line('0,22 76,44', '#e0a92e', 18, '') +
    line('0,78 76,56', '#e0a92e', 18, '') +
    line('0,40 76,66', '#ffc83d', 18, ''),
  () => ({ x: 0, y: 5, width: 76, height: 90 }),
);
/** Two bars of four. */
const signal = drawing(
  () =>
    rect(0, 0, 100, 100, '#2f9df4', 12) +
    [20, 34, 48, 62]
      .map((high, i) => rect(14 + i * 20, 82 - high, 13, high, i < 2 ? '#ffffff' : '#1f74bd', 3))
      .join(''),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
const ropeway = drawing(
  () => line('0,99 750,0', '#8b90a3', 9),
  () => ({ x: 0, y: 0, width: 750, height: 99 }),
);
const firstDay = photoOf([animal('bear', { color: 'white', mood: 'cry' })]);
/** His mother calls. */
const called = drawProp('phone', { on: 1, call: 'icon:bear' });
const CRATE = [-275, -425] as const;
const CRATE_SCALE = 0.8;
const flits = component('NodeAnimation', { size: 14, seconds: 1.5 });

export default clueHunt({
  id: 23961,
  name: '雪怪的电话',
  levelType: '找茬',
  view: { at: [0, -90], width: 745 },
  TimerNum: 300,
  teller: 'man',
  bubbles: {
    talkMother: { at: [110, 60], who: 'mother', voice: 'monster', mood: 'angry' },
    talkYeti: { at: [-190, -60], who: 'yeti3', voice: 'monster', mood: 'sad' },
  },
  lines: {
    win1: ['talkMother', '妈就问你一句，秋裤穿了没'],
    win2: ['talkYeti', '妈，我浑身都是毛'],
  },
  vain: {
    call: ['', '手机缠着胶带，手撕不开'],
    phone_light2: ['', '手机还没响，先四处看看'],
  },
  sounds: { bell: { sound: 'phone' }, creak: { sound: 'door' } },
  scenes: {
    1: {
      title: '搜查雪山小屋',
      opens: ['雪山小屋每晚丢手机\n老板说是雪怪吃的', 3],
      picture: {
        hut: picture(backdrop('room', 'night')),
        deng: group(
          {
            bright: picture(backdrop('room', 'evening')),
            lamp: picture(drawProp('ceilingLamp', { on: 1 }), {
              at: [150, 383],
              anchor: [0.5, 1],
              scale: 0.9,
              has: [component('NodeAnimation', { motion: 'swing', size: 3, seconds: 3 })],
            }),
          },
          { hidden: true },
        ),
        view: picture(drawProp('window', { night: 1 }), { at: [-140, 200], size: 200 }),
        yuegang: picture('lightBeam', { at: [-190, 20], angle: 20, size: 240, opacity: 120 }),
        nvgui: group(
          {
            yingzi: picture('icon:coat', { at: [150, 80], size: 164, tint: '#4a3040', opacity: 70 }), // its shadow
            coat: picture('icon:coat', { at: [125, 90], size: 160, tint: '#7fb0e8' }),
            open: picture('icon:love-letter', { at: [125, 60], size: 80, hidden: true }),
          },
          { hidden: true },
        ),
        counter: picture('counter', { stands: [105, -344], scale: 0.72 }),
        host1: figure(host, { at: [285, -410], scale: 0.9 }),
        trunkBack: picture(drawProp('crate', { open: 1, part: 'back' }), {
          stands: [CRATE[0] + 9, CRATE[1] + 23],
          scale: CRATE_SCALE,
          hidden: true,
        }),
        nanren: figure(sleeper, { ...seatIn('crate', CRATE, sleeper, CRATE_SCALE), hidden: true }),
        trunk: picture(drawProp('crate', { open: 1, part: 'front' }), {
          stands: [CRATE[0] + 9, CRATE[1] + 23],
          scale: CRATE_SCALE,
        }),
        yetispine: figure(yeti, { at: [-110, -330], scale: 0.85 }),
      },
      clues: {
        poster: clue(
          'poster',
          { at: [-315, 130], size: 110 },
          '告示',
          '告示上写着：本店有雪怪，住一晚加五十',
          '点击左上角的告示',
        ),
        ice: clue(
          'icon:footprints',
          { at: [0, -404], size: 84 },
          '脚印',
          '地上一对大脚印，走路还有点外八',
          '点击地上的脚印',
        ),
        fur: clue(
          tuft,
          { at: [-44, -318], size: 64, hidden: true },
          '毛',
          '雪怪冲我挥手，掉了一撮毛',
          '点击雪怪，再|点击雪怪脚边的毛',
        ),
        socket: clue(
          'socket',
          { at: [20, 20], size: 74, hidden: true },
          '插座',
          '全屋就一个插座，磨得发亮',
          '点击右上角的灯，再|点击墙上的插座',
        ),
        tea: clue(
          'icon:teapot',
          { stands: [165, -236], size: 96 },
          '热茶',
          '茶泡了一大壶，老板说他一个人喝',
          '点击柜台上的热茶',
        ),
        menu: clue(
          'icon:scroll',
          { at: [300, 175], size: 90, hidden: true },
          '价目表',
          '帘子后面写着：和雪怪合影，一百',
          '左滑右边的帘子，|点击价目表',
        ),
        guest: clue(
          portrait(sleeper),
          { at: [-275, -220], size: 200, unseen: true, hidden: true },
          '客人',
          '客人睡在箱子里，他嫌标间贵',
          '点击左边的木箱，再|点击木箱里的客人',
        ),
        shoes: clue(
          'icon:ice-skate',
          { at: [110, -404], size: 96 },
          '冰鞋',
          '冰鞋六十码，店里没人穿得下',
          '点击地上的冰鞋',
        ),
        guestbook: clue(
          'icon:open-book',
          { at: [-120, -404], size: 100 },
          '留言本',
          '留言本上全是：雪怪人挺好的',
          '点击地上的留言本',
        ),
        bell: clue(
          'icon:bellhop-bell',
          { stands: [45, -236], size: 90 },
          '铃铛',
          '按一下铃，雪怪就出来，还挺准时',
          '点击柜台上的铃铛',
        ),
        cable: clue(
          cable,
          { at: [-62, 50], size: 152, hidden: true },
          '充电线',
          '充电线从插座一直通到雪山上',
          '点击右上角的灯，再|点击充电线',
        ),
        letter: clue(
          'icon:love-letter',
          { at: [125, 60], size: 90, unseen: true, hidden: true },
          '信',
          '大衣里有封信：儿子，给妈回个电话',
          '点亮灯，|点击大衣，再|点击信',
        ),
      },
      above: {
        gaizi: picture('crate', { stands: [CRATE[0] + 9, CRATE[1] + 23], scale: CRATE_SCALE }),
        menlian: picture(drawProp('curtains', { color: 'red' }), { at: [300, 175], size: 140 }),
        drawer_top_box: area([150, 170], { at: [300, 175] }),
        yetiBtn: area([170, 280], { at: [-110, -190] }),
        dengBtn: picture('ceilingLamp', { at: [150, 300], scale: 0.9 }),
        nvguiBtn: area([150, 160], { at: [125, 90], hidden: true }),
      },
      question: {
        asks: '雪怪拿手机干什么',
        right: '打电话',
        wrong: '当零食',
        answer: '对对对，它吃手机\n您再加五十看它吃',
        page: true,
      },
    },
    2: {
      title: '检查缆车站',
      opens: ['充电线通到了山顶的缆车站\n那里有部手机响个不停', 3],
      picture: {
        mountain: picture(backdrop('cliff', 'night')),
        sd: picture('cloud', { at: [-220, 330], size: 190, opacity: 170, has: [flits] }),
        cabin: group(
          {
            rope: picture(ropeway, { at: [0, 262] }),
            car: picture('icon:aerial-tramway', { at: [150, 150], size: 300 }),
          },
          { has: [flits] },
        ),
        board: picture('sign', { stands: [-275, -173], scale: 0.85 }),
        snow2: picture('snowField', { stands: [0, -620], size: [900, 400] }),
        table2: picture('table', { stands: [-60, -428], scale: 1.3 }),
        shouji: figure(moving({ dark: 'phone' }, { animation: 'still', animation2: 'shake' }), {
          at: [-50, -190],
          scale: 0.8,
        }),
        phone_light: picture(called, { stands: [-50, -190], size: 60, hidden: true }),
      },
      clues: {
        ticket: clue(
          'icon:admission-tickets',
          { at: [-300, -380], size: 100 },
          '票根',
          '缆车票买了九十九张，都是上山的',
          '点击左下角的票根',
        ),
        snowman: clue(
          collage(['icon:snowman', 0, 0, 140], ['icon:headphone', -3, 38, 84]),
          { at: [285, -260], size: 140 },
          '雪人',
          '雪人戴着耳机，假装在听歌',
          '点击右边的雪人',
        ),
        sign: clue(signal, { at: [-275, -46], size: 76 }, '信号', '整座山只有这里有两格信号', '点击左边的信号牌'),
        scarf: clue(
          'icon:scarf',
          { at: [150, 20], size: 96 },
          '围巾',
          '围巾是妈妈织的，三米长，只够围一圈',
          '点击缆车上的围巾',
        ),
        bill: clue(
          'icon:receipt',
          { stands: [80, -190], size: 76 },
          '话费单',
          '话费单：长途，喜马拉雅，两千块',
          '点击桌上的话费单',
        ),
        photo1: clue(
          firstDay,
          { at: [-155, -145], size: 90 },
          '照片',
          '照片上小雪怪哭着去上学',
          '点击桌上的照片，|看完再点一下',
          {
            baby: picture(firstDay, { at: [0, 60], size: 420 }),
            babyWords: words('上学第一天，哭了三座山', { letters: 46, color: '#ffffff' }, { at: [0, -230] }),
          },
        ),
        photo2: clue(
          'icon:spiral-notepad',
          { at: [230, -404], angle: -8, size: 96 },
          '本子',
          '本子上记着怎么撒谎：就说没电了',
          '点击地上的本子，|看完再点一下',
          written('一、没电了\n二、没信号\n三、手机丢了'),
        ),
        call: clue(
          called,
          { at: [-50, -145], size: 84, unseen: true },
          '手机',
          '未接来电九十九个，全是妈妈',
          '拖动剪刀到胶带，|点击亮着的手机',
        ),
      },
      above: {
        tape: picture(tape, { at: [-50, -135], size: 90 }),
        blade: picture('icon:scissors', { at: [30, -395], size: 90, hidden: true }),
      },
      question: {
        asks: '九十九个未接来电，它怎么不接',
        right: '怕妈妈唠叨',
        wrong: '手指太粗',
        answer: '我手指是粗，可我用鼻子划呀',
        page: true,
      },
    },
    3: {
      title: '让雪怪接电话',
      opens: ['雪怪躲进了山洞\n手机扔在地上，不敢接', 3],
      picture: {
        cave: picture(backdrop('cave', 'night')),
        yeti3: figure(yeti, { at: [-245, -430], scale: 0.95, starts: 'phones' }),
        guihun: figure(moving({ ring: 'icon:telephone-receiver' }, { animation: 'strike' }), {
          at: [80, -160],
          scale: 2,
          loop: false,
          hidden: true,
        }),
        mother: figure(granny, { at: [115, -375], scale: 1.2, hidden: true }),
        scene3_dao: picture('icicle', {
          at: [0, 287],
          anchor: [0.5, 1],
          size: 60,
          has: [component('NodeAnimation', { motion: 'swing', size: 10, seconds: 2 })],
        }),
        phone_light2: picture('phone', { at: [135, -372], size: 74 }),
        laidDown: picture('phone', { at: [135, -372], size: 74, hidden: true }),
        sd2: picture('icon:bat', { at: [-200, 250], size: 90, has: [flits] }),
      },
      clues: {
        slippers: clue('slippers', { at: [280, -400], size: 96 }, '拖鞋', '洞口要换鞋，家教挺严', '点击右边的拖鞋'),
        quilt: clue('quilt', { at: [0, -404], size: 130 }, '被子', '被子叠得方方正正，妈妈教的', '点击地上的被子'),
        charger: clue(
          'powerBank',
          { at: [-122, -400], size: 72 },
          '充电宝',
          '充电宝借了三十个，个个满格，还说没电',
          '点击地上的充电宝',
        ),
        rule: clue(
          'icon:page-facing-up',
          { at: [270, 80], size: 96 },
          '纸条',
          '纸条写着：每天给妈打电话，下面没打钩',
          '点击洞壁上的纸条',
        ),
        ear: clue(
          'wovenBag',
          { at: [196, -288], size: 120, hidden: true },
          '大包',
          '妈妈拎着个大包，里面软软的，还加绒',
          '拖动响着的手机给雪怪，|点击妈妈的大包',
        ),
        hand: clue(
          'rollingPin',
          { at: [-34, -176], angle: 90, size: 100, hidden: true },
          '擀面杖',
          '妈妈来了，带着擀面杖',
          '拖动响着的手机给雪怪，|点击擀面杖',
        ),
        soup: clue('pot', { stands: [-98, -250], size: 110 }, '姜汤', '姜汤还热着，谁送上来的', '点击雪怪旁边的姜汤'),
        redial: clue(
          'icon:speaker-high-volume',
          { at: [-130, -60], size: 84, hidden: true },
          '铃声',
          '铃声是妈妈录的，整座山都听见了',
          '找齐五条线索，|点击雪怪旁边的喇叭',
        ),
      },
      above: {
        xin_box: area([200, 330], { at: [-250, -270] }),
        shouji2: picture(called, {
          at: [135, -372],
          size: 80,
          hidden: true,
          has: [component('NodeAnimation', { motion: 'swing', size: 6, seconds: 0.3 })],
        }),
      },
      question: {
        asks: '妈妈一路找上山，就为了骂他吗',
        right: '为了送秋裤',
        wrong: '为了骂他',
        answer: '骂什么骂，你也没给你妈打电话吧',
        page: true,
      },
    },
  },
  kill: struckBy('icon:snowflake'),
});
