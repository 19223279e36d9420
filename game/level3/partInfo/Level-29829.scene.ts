// A schoolgirl never comes straight home. So somebody lays gifts on her way,
// each nearer than the last, and behind the last one wait nine lots of homework.

import { line } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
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
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const mother = person('mother', { mood: 'smug', acts: { animation: { motion: 'wave', mood: 'happy' } } });
const gift = (what: Parameters<typeof picture>[0], size = 90) => picture(what, { size });
/** It winds, as she would on a straight one. */
const WINDING = '-420,230 -250,215 -130,190 20,170 170,130 270,60 130,10 -20,-20 -160,-64 -60,-120 70,-160 150,-200';
const road = drawing(
  () => line(WINDING, '#d9b98a', 96) + line(WINDING, '#ecd3a6', 80),
  () => ({ x: -470, y: -250, width: 800, height: 530 }),
);
const floats = component('NodeAnimation', { size: 8, seconds: 2 });

export default partInfoScene({
  id: 29829,
  name: '放学路上的礼物',
  title: '用九样礼物把她引回家',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [-75, -385], width: 600 },
  bubbles: {
    talk1: { at: [0, 0], voice: 'girl' },
    talk2: { at: [170, 225], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '放学了，先玩到天黑再说'],
    start2: ['talk2', '喊她没用，拿礼物铺条路'],
    rides: ['talk1', '有车了，我去环游世界'],
    win: ['talk1', '到头了，最大的礼物在屋里吧'],
    win2: ['talk2', '对，九科作业，一科一份'],
    her: ['talk1', '别催，我看会儿蚂蚁'],
    house: ['talk2', '她还没到，先别关门'],
    dull: ['talk1', '这个我书包里有，不去'],
    not_9: ['talk2', '礼盒还捆着呢，先剪开'],
  },
  vain: { mainSk: 'her', houseNode: 'house', bookBox: 'dull', scissorsBox: ['talk2', '剪刀是剪绳子的'] },
  steps: [
    { id: 1, tips: '拖动棒棒糖到路上', says: ['talk1', '还没拆封，那我不客气了'] },
    { id: 2, tips: '拖动奶茶到路上', says: ['talk1', '还是温的，谁这么懂我'] },
    { id: 3, tips: '拖动漫画到路上', says: ['talk1', '最新一期，看一页走一步'] },
    { id: 4, tips: '左滑草丛，拖动小猫到路上', says: ['talk1', '小猫别跑，好，你跑吧'] },
    { id: 5, tips: '拖动风筝到路上', says: ['talk1', '风往那边吹，我也往那边'] },
    { id: 6, tips: '拖动炸鸡到路上', says: ['talk1', '越往前走越香，奇怪'] },
    { id: 7, tips: '点击打开纸箱，拖动游戏机到路上', says: ['talk1', '没电了，前面那家有插座'] },
    { id: 8, tips: '拖动气球到路上', says: ['talk1', '气球上写着快到了，到哪'] },
    { id: 9, tips: '拖动剪刀到礼盒，拖动小熊到路上', says: ['talk1', '这熊我认识，它住我床上'] },
    { id: 10, says: ['talk1', '有车了，我去环游世界'], errorTips: '您已游戏失败，不能拖动单车到路上' },
  ],
  game: {
    village: picture(backdrop('meadow')),
    road: picture(road, { at: [0, -200] }),
    house: picture('farmhouse', { stands: [150, 20], size: 330 }),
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
    mainNode: area([620, 420], { at: [0, -190] }),
  },
  boxes: {
    catBox: carried('icon:cat', { at: [-300, 40], size: 96, hidden }),
    bushBox: touched('grass', { stands: [-290, -20], size: 170 }),
    lollipopBox: carried('icon:lollipop', { at: [-300, -480], size: 96 }),
    teaBox: carried('icon:bubble-tea', { at: [-180, -480], size: 96 }),
    comicBox: carried('icon:open-book', { at: [-60, -480], size: 104 }),
    kiteBox: carried('icon:kite', { at: [-290, 210], size: 120, has: [floats] }),
    chickenBox: carried('icon:poultry-leg', { at: [60, -480], size: 104 }),
    balloonBox: carried('icon:balloon', { at: [-150, 230], size: 110, has: [floats] }),
    gameBox: carried('icon:video-game', { at: [190, -480], size: 100, hidden }),
    cartonBox: touched('carton', { at: [190, -490], size: 120 }),
    bearBox: carried('icon:teddy-bear', { at: [310, -480], size: 100, hidden }),
    presentBox: touched('icon:wrapped-gift', { at: [310, -490], size: 116 }),
    scissorsBox: carried('icon:scissors', { at: [-60, -600], size: 90 }),
    bookBox: carried('icon:pencil', { at: [70, -600], size: 90 }),
    bikeBox: carried('icon:bicycle', { at: [220, -610], size: 130 }),
  },
});
