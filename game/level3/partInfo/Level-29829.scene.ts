// A schoolgirl never comes straight home. So her mother sends gifts to meet her, each a
// little nearer to home. Behind the last one wait nine lots of homework. The bicycle is a boy's.

import { line } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const hidden = true;
const schoolgirl = person('schoolgirl', {
  mood: 'bored',
  slots: {
    bag: { icon: 'backpack', at: 'behind', size: 150 },
    wheels: { icon: 'bicycle', at: 'feet', size: 240, hidden },
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'happy' },
    walks: { motion: 'walk', mood: 'joy' },
    bored: { motion: 'lookAround', mood: 'bored' },
    rides: { motion: 'drive', mood: 'joy', shows: ['wheels'] },
  },
});
const mother = person('mother', { mood: 'smug', acts: { animation: { motion: 'wave', mood: 'happy' } } });
const boy = person('schoolboy', {
  mood: 'happy',
  acts: { animation: { motion: 'idle', mood: 'happy' }, at_10: { motion: 'shout', mood: 'shocked' } },
});
/** She stops beside it. */
const gift = (what: Parameters<typeof picture>[0], size = 90) => group({ what: picture(what, { at: [65, 20], size }) });
/** It winds, as she would on a straight one. */
const WINDING = '-420,230 -250,215 -130,190 20,170 170,130 270,60 130,10 -20,-20 -160,-64 -60,-120 70,-160 150,-200';
const road = drawing(
  () => line(WINDING, '#d9b98a', 96) + line(WINDING, '#ecd3a6', 80),
  () => ({ x: -470, y: -250, width: 800, height: 530 }),
);
const floats = component('NodeAnimation', { size: 8, seconds: 2 });

/** One for each of nine subjects: five on the table, four on top of them. */
const BOOKS = ['green', 'orange', 'blue', 'green', 'orange', 'blue', 'green', 'orange', 'blue'] as const;
const homework = group(
  Object.fromEntries(
    BOOKS.map((color, i) => {
      const [x, y] = i < 5 ? [i * 46 - 86, -228] : [(i - 5) * 46 - 63, -158];
      return [`book${i}`, picture(`icon:${color}-book`, { at: [x, y], size: 76 })];
    }),
  ),
);

export default partInfoScene({
  id: 29829,
  name: '放学路上的礼物',
  title: '用九样礼物接她回家',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [-75, -385], width: 600 },
  bubbles: {
    talk1: { at: [0, 0], who: 'mainSk' },
    talk2: { at: [170, 225], who: 'motherSk', tail: 'right' },
    talk3: { at: [190, 90], who: 'mum', tail: 'right' },
    talk4: { at: [-170, 20], who: 'girl' },
  },
  lines: {
    start: ['talk1', '放学了，先玩到天黑再说'],
    start2: ['talk2', '喊没用，妈妈拿礼物接她'],
    win: ['', '到家了，最大的礼物在桌上'],
    win2: ['talk3', '九科作业，一科一份'],
    win3: ['talk4', '我能把礼物退了吗'],
    her: ['talk1', '别催，我看会儿蚂蚁'],
    house: ['talk2', '最大的那份，得到家才能拆'],
    warn_bikeBox: ['talk2', '有了车，她骑得更远'],
    driver: ['talk2', '拧得开箱子，拧不动她'],
  },
  vain: {
    motherSk: {
      bikeBox: 'warn_bikeBox',
      driverBox: 'driver',
      brought: ['talk2', '妈妈不要，给她留着'],
    },
    cartonBox: { driverBox: ['talk2', '纸箱没螺丝，一掀就开'] },
    mainSk: { driverBox: 'driver', leafBox: ['talk1', '叶子也算礼物吗'], else: 'her' },
    houseNode: 'house',
  },
  steps: [
    { id: 1, tips: '拖动棒棒糖给女学生', gone: true, says: ['talk1', '我妈买的，那我不客气了'] },
    { id: 2, tips: '拖动奶茶给女学生', gone: true, says: ['talk1', '还是温的，妈妈真懂我'] },
    { id: 3, tips: '拖动漫画给女学生', gone: true, says: ['talk1', '最新一期，看一页走一步'] },
    { id: 4, tips: '拖开树叶，|拖动小猫给女学生', gone: true, says: ['talk1', '咪咪，你怎么出来接我了'] },
    { id: 5, tips: '拖动风筝给女学生', gone: true, says: ['talk1', '风往那边吹，我也往那边'] },
    { id: 6, tips: '拖动炸鸡给女学生', gone: true, says: ['talk1', '我妈炸的，越往前走越香'] },
    { id: 7, tips: '上滑纸箱，|拖动游戏机给女学生', gone: true, says: ['talk1', '没电了，前面那家有插座'] },
    { id: 8, tips: '上滑草丛，|拖动气球给女学生', gone: true, says: ['talk1', '这气球认路，老往我家飘'] },
    { id: 9, tips: '拖动螺丝刀到木箱，|拖动小熊给女学生', gone: true, says: ['talk1', '这熊我认识，它住我床上'] },
    { id: 10, says: ['talk1', '有车了，我去环游世界'], errorTips: '你已游戏失败，单车不能拖动给女学生' },
  ],
  pages: {
    win: {
      home: picture(backdrop('room')),
      table: picture('table', { stands: [0, -440], size: 330 }),
      homework,
      girl: figure(person('schoolgirl', { acts: { animation: { motion: 'still', mood: 'shocked' } } }), {
        at: [-220, -440],
        scale: 0.85,
      }),
      mum: figure(mother, { at: [225, -440], scale: 0.9 }),
    },
  },
  game: {
    village: picture(backdrop('meadow')),
    road: picture(road, { at: [0, -200] }),
    house: picture('farmhouse', { stands: [150, 20], scale: [-0.44, 0.44] }),
    houseNode: touched([260, 200], { at: [150, 130] }),
    motherSk: figure(mother, { at: [250, -10], scale: 0.42 }),
    itemRoot: results({
      1: gift('icon:lollipop'),
      2: gift('icon:bubble-tea'),
      3: gift('icon:open-book'),
      4: gift('icon:cat'),
      5: gift('icon:kite'),
      6: gift('icon:poultry-leg'),
      7: gift('icon:video-game'),
      8: gift('icon:balloon'),
      9: gift('icon:teddy-bear'),
      10: gift('icon:bicycle', 10),
    }),
    mainSk: figure(schoolgirl, { at: [-250, -430], scale: 0.48, starts: 'bored' }),
    nansheng: figure(boy, { at: [-330, -215], scale: 0.42 }),
  },
  boxes: {
    catBox: carried('icon:cat', { at: [-300, 40], size: 96 }),
    leafBox: carried('icon:maple-leaf', { at: [-300, 40], size: 170 }),
    balloonBox: carried('icon:balloon', { at: [-290, 220], size: 110, has: [floats], hidden }),
    bushBox: touched('grass', { stands: [-290, 150], size: 150 }),
    lollipopBox: carried('icon:lollipop', { at: [-300, -480], size: 96 }),
    teaBox: carried('icon:bubble-tea', { at: [-180, -480], size: 96 }),
    comicBox: carried('icon:open-book', { at: [-60, -480], size: 104 }),
    kiteBox: carried('icon:kite', { at: [-130, 230], size: 120, has: [floats] }),
    chickenBox: carried('icon:poultry-leg', { at: [60, -480], size: 104 }),
    gameBox: carried('icon:video-game', { at: [190, -480], size: 100, hidden }),
    cartonBox: touched('carton', { at: [190, -490], size: 120 }),
    bearBox: carried('icon:teddy-bear', { at: [310, -480], size: 100, hidden }),
    crateBox: touched('crate', { at: [310, -490], size: 116 }),
    driverBox: carried('icon:screwdriver', { at: [60, -600], size: 96 }),
    bikeBox: carried('icon:bicycle', { stands: [-245, -205], size: 105 }),
  },
});
