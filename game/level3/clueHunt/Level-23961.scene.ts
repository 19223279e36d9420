// Guests of a mountain hut lose their phones at night. The yeti has them: his mother has called ninety-nine times.

import { animal, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

const yeti = animal('bear', {
  color: 'white',
  mood: 'shy',
  acts: { animation2: { motion: 'wave', mood: 'happy' }, phones: { motion: 'talk', mood: 'shy' } },
});
const host = person('farmer', {
  mood: 'smug',
  acts: { animation: { motion: 'talk', mood: 'smug' }, oh: { motion: 'still', mood: 'shocked' } },
});
const granny = animal('bear', {
  color: 'grey',
  mood: 'angry',
  acts: { animation: { motion: 'argue', mood: 'angry' } },
});
const flits = component('NodeAnimation', { size: 14, seconds: 1.5 });
const LOST = '您的手机也不见了，是否复活';

export default clueHunt({
  id: 23961,
  name: '雪怪的电话',
  levelType: '找茬',
  view: { at: [5, -110], width: 740 },
  TimerNum: 300,
  teller: 'man',
  bubbles: {
    talkMother: { at: [60, 130], voice: 'monster', mood: 'angry' },
    talkYeti: { at: [-190, 60], voice: 'monster', mood: 'sad' },
  },
  lines: {
    win1: ['talkMother', '妈就问你一句，秋裤穿了没'],
    win2: ['talkYeti', '妈，我浑身都是毛'],
  },
  sounds: { bell: { sound: 'phone' }, creak: { sound: 'door' } },
  scenes: {
    1: {
      title: '搜查雪山小屋',
      opens: ['雪山小屋每晚丢手机\n老板说是雪怪吃的', 3],
      picture: {
        hut: picture(backdrop('livingRoom', 'night')),
        deng: picture('glow', { at: [0, 250], size: 620, hidden: true }),
        yuegang: picture('lightBeam', { at: [-150, 40], angle: 20, size: 260, opacity: 120 }),
        host1: figure(host, { at: [275, -410], scale: 0.9 }),
        nvgui: group(
          {
            coat: picture('icon:coat', { at: [110, 70], size: 190 }),
            open: picture('icon:love-letter', { at: [110, 30], size: 80, hidden: true }),
          },
          { hidden: true },
        ),
        nanren: picture('icon:sleeping-face', { at: [-285, -275], size: 90, hidden: true }),
        trunk: picture(drawProp('chest', { open: 1 }), { stands: [-285, -415], scale: 0.95 }),
        yetispine: figure(yeti, { at: [-120, -330], scale: 0.85 }),
      },
      clues: {
        poster: clue(
          'poster',
          { at: [-300, 190], size: 110 },
          '告示',
          '告示上写着：本店有雪怪，住一晚加五十',
          '点击左上角的告示',
        ),
        ice: clue(
          'icon:ice',
          { at: [-20, -404], size: 84 },
          '冰块',
          '地上一排冰脚印，走路还有点外八',
          '点击地上的冰块',
        ),
        fur: clue(
          'icon:feather',
          { at: [-40, -110], size: 90, hidden: true },
          '毛',
          '雪怪冲我挥手，掉了根毛',
          '点击雪怪，再点击他手边的毛',
        ),
        socket: clue(
          'socket',
          { at: [20, -20], size: 80, hidden: true },
          '插座',
          '全屋就一个插座，磨得发亮',
          '点击右上角的灯，再点击墙上的插座',
        ),
        tea: clue(
          'icon:teapot',
          { at: [175, -180], size: 96 },
          '热茶',
          '茶倒了两杯，老板说他一个人喝',
          '点击沙发上的热茶',
        ),
        menu: clue(
          'icon:scroll',
          { at: [255, 190], size: 90, hidden: true },
          '价目表',
          '帘子后面写着：和雪怪合影，一百',
          '左滑右边的帘子，点击价目表',
        ),
        guest: clue(
          'icon:sleeping-face',
          { at: [-285, -275], size: 110, unseen: true, hidden: true },
          '客人',
          '客人睡在箱子里，他嫌标间贵',
          '点击箱盖，再点击里面的客人',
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
          { at: [-200, -404], size: 100 },
          '留言本',
          '留言本上全是：雪怪人挺好的',
          '点击地上的留言本',
        ),
        bell: clue(
          'icon:bellhop-bell',
          { at: [60, -180], size: 90 },
          '铃铛',
          '按一下铃，雪怪就出来，还挺准时',
          '点击沙发上的铃铛',
        ),
        cable: clue(
          'icon:electric-plug',
          { at: [-60, 140], size: 84, hidden: true },
          '充电线',
          '充电线从插座一直通到雪山上',
          '点击右上角的灯，再点击充电线',
        ),
        letter: clue(
          'icon:love-letter',
          { at: [110, 30], size: 90, unseen: true, hidden: true },
          '信',
          '大衣里有封信：儿子，给妈回个电话',
          '点亮灯，点击大衣，再点击信',
        ),
      },
      above: {
        gaizi: picture('lid', { at: [-285, -265], size: 170 }),
        menlian: picture(drawProp('curtains', { color: 'red' }), { at: [255, 180], size: 170 }),
        drawer_top_box: area([180, 200], { at: [255, 180] }),
        yetiBtn: area([190, 300], { at: [-120, -180] }),
        dengBtn: picture('lampshade', { at: [110, 330], size: 130 }),
        nvguiBtn: area([160, 180], { at: [110, 60], hidden: true }),
      },
      question: {
        asks: '雪怪拿手机干什么',
        right: '打电话',
        wrong: '当零食',
        answer: '对对对，它吃手机，您再加五十看它吃',
        revive: LOST,
      },
    },
    2: {
      title: '检查缆车站',
      opens: ['充电线通到了山顶的缆车站\n那里有人在打呼噜', 3],
      picture: {
        mountain: picture(backdrop('cliff', 'night')),
        sd: picture('cloud', { at: [-220, 330], size: 190, opacity: 170, has: [flits] }),
        cabin: picture('icon:aerial-tramway', { at: [150, 150], size: 300, has: [flits] }),
        table2: picture('table', { stands: [-60, -400], scale: 1.3 }),
        shouji: figure(moving({ dark: 'phone' }, { animation: 'still', animation2: 'shake' }), {
          at: [-50, -255],
          scale: 0.8,
        }),
        phone_light: picture(drawProp('phone', { on: 1 }), { stands: [-50, -255], size: 60, hidden: true }),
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
          'icon:snowman',
          { at: [285, -260], size: 140 },
          '雪人',
          '雪人戴着耳机，假装在听歌',
          '点击右边的雪人',
        ),
        sign: clue(
          'icon:antenna-bars',
          { at: [-230, 60], size: 100 },
          '信号',
          '整座山只有这里有两格信号',
          '点击左边的信号牌',
        ),
        scarf: clue(
          'icon:scarf',
          { at: [150, 20], size: 96 },
          '围巾',
          '围巾是妈妈织的，三米长，只够围一圈',
          '点击缆车上的围巾',
        ),
        bill: clue(
          'icon:receipt',
          { at: [60, -240], angle: 10, size: 80 },
          '话费单',
          '话费单：长途，喜马拉雅，两千块',
          '点击桌上的话费单',
        ),
        photo1: clue(
          'photo',
          { at: [-160, -240], size: 84 },
          '合影',
          '照片上小雪怪哭着去上学',
          '点击桌上的照片，看完再点一下',
          {
            baby: picture(portrait(animal('bear', { color: 'white', mood: 'cry' })), { at: [0, 60], size: 420 }),
            babyWords: words('上学第一天，哭了三座山', { letters: 46, color: '#ffffff' }, { at: [0, -230] }),
          },
        ),
        photo2: clue(
          'icon:spiral-notepad',
          { at: [230, -404], angle: -8, size: 96 },
          '本子',
          '本子上记着怎么撒谎：就说没电了',
          '点击地上的本子，看完再点一下',
          {
            page: picture(drawProp('icon:spiral-notepad', { high: 560 }), { at: [0, 50] }),
            pageWords: words(
              '一、没电了\n二、没信号\n三、信号有电没有',
              { letters: 40 },
              { at: [0, 30], size: [330, 260] },
            ),
          },
        ),
        call: clue(
          'phone',
          { at: [-50, -215], size: 74, unseen: true },
          '手机',
          '未接来电九十九个，全是妈妈',
          '拖动小刀割开胶带，点击亮着的手机',
        ),
      },
      above: {
        tape: picture('tape', { at: [-50, -215], size: 90 }),
        blade: picture('icon:kitchen-knife', { at: [285, -30], size: 90, hidden: true }),
      },
      question: {
        asks: '九十九个未接来电，它怎么不接',
        right: '怕妈妈唠叨',
        wrong: '手指太粗',
        answer: '我手指是粗，可我用鼻子划呀',
        revive: LOST,
      },
    },
    3: {
      title: '让雪怪接电话',
      opens: ['雪怪躲进了山洞\n电话还在响', 3],
      picture: {
        cave: picture(backdrop('cave', 'night')),
        yeti3: figure(yeti, { at: [-225, -430], scale: 0.95, starts: 'phones' }),
        phones3: picture('icon:mobile-phone-with-arrow', { at: [-20, -330], size: 120 }),
        guihun: figure(moving({ ring: 'ghostFire' }, { animation: 'strike' }), {
          at: [80, -160],
          scale: 2,
          loop: false,
          hidden: true,
        }),
        mother: figure(granny, { at: [90, -400], scale: 1.25, hidden: true }),
        scene3_dao: picture('icicle', {
          at: [80, 330],
          size: 60,
          has: [component('NodeAnimation', { motion: 'swing', size: 10, seconds: 2 })],
        }),
        phone_light2: picture(drawProp('phone', { on: 1 }), { at: [285, -420], angle: 80, size: 60 }),
      },
      clues: {
        slippers: clue('slippers', { at: [255, -330], size: 90 }, '拖鞋', '洞口要换鞋，家教挺严', '点击右边的拖鞋'),
        quilt: clue('quilt', { at: [-20, -404], size: 130 }, '被子', '被子叠得方方正正，妈妈教的', '点击地上的被子'),
        charger: clue(
          'powerBank',
          { at: [-300, 60], size: 80 },
          '充电宝',
          '充电宝三十个，一个都没充电',
          '点击左边墙上的充电宝',
        ),
        rule: clue(
          'icon:pushpin',
          { at: [300, 120], size: 84 },
          '纸条',
          '纸条写着：每天给妈打电话，下面没打勾',
          '点击右边墙上的纸条',
        ),
        ear: clue(
          'bigEar',
          { at: [185, -60], size: 100, hidden: true },
          '耳朵',
          '这耳朵我在老板手机壳上见过',
          '拖动手机到铁盒，点击出现的耳朵',
        ),
        hand: clue(
          'rollingPin',
          { at: [-15, -120], size: 100, hidden: true },
          '擀面杖',
          '妈妈来了，带着擀面杖',
          '拖动手机到铁盒，点击擀面杖',
        ),
        soup: clue('pot', { stands: [185, -300], size: 100 }, '姜汤', '姜汤还热着，谁送上来的', '点击右边的姜汤'),
        redial: clue(
          'phone',
          { at: [-130, -90], size: 74, hidden: true },
          '免提',
          '雪怪按了免提，整座山都听见了',
          '找齐五条线索，点击亮起来的手机',
        ),
      },
      above: {
        xin_box: picture('icon:toolbox', { at: [80, -250], size: 110 }),
        shouji2: picture(drawProp('phone', { on: 1 }), { at: [285, -420], size: 70, hidden: true }),
      },
      question: {
        asks: '妈妈一路找上山，就为了骂他吗',
        right: '为了送秋裤',
        wrong: '为了骂他',
        answer: '骂什么骂，你也没给你妈打电话吧',
        revive: LOST,
      },
    },
  },
  wrong: { boaster: figure(host, { at: [0, -600], scale: 1.1, hidden: true }) },
  kill: figure(moving({ snow: 'icon:snowflake' }, { animation: 'strike' }), { at: [0, -300], scale: 5, loop: false }),
});
