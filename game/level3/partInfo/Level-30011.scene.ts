// A bride flees in a carriage, and a stranger in a suit wants to be the
// groom. When he catches up she plays with him, as she said: cards.

import { oval, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const ROAD = -350;
const [UPPER, LOWER] = [-468, -655];
const MOON = { at: [-265, 215], size: 100 } as const;
/** It looks the same again after 375 units, as the trees do after 750. */
const track = drawing(
  () =>
    rect(0, 0, 1900, 74, '#b98a5c', 0, 'fill-opacity=".45"') + // their shadows are seen on it
    repeat(16, i => rect(20 + i * 125, 24, 64, 6, '#a3875f', 3) + rect(70 + i * 125, 50, 48, 6, '#a3875f', 3)) +
    repeat(6, i => oval(110 + i * 375, 38, 11, 6, '#d8c3a0') + oval(290 + i * 375, 12, 8, 5, '#d8c3a0')),
  () => ({ x: 0, y: 0, width: 1900, height: 74 }),
);
const strip = (dx: number, dy: number) => ({ icon: 'draw:sheet', at: 'face', size: 36, dx, dy }) as const;

const horse = animal('horse', {
  mood: 'happy',
  idle: 'animation',
  acts: {
    animation: { motion: 'run', mood: 'happy' },
    right: { motion: 'run', mood: 'joy', seconds: 0.4 },
    kicks: { motion: 'kick', mood: 'joy', seconds: 0.6, loop: false },
    while_8: { motion: 'run', mood: 'shocked', seconds: 0.4 },
    while_9: { motion: 'still', mood: 'love' },
    while_11: { motion: 'still', mood: 'love' },
    at_11: { motion: 'walk', mood: 'love' },
    at_12: { motion: 'walk', mood: 'bored' },
    at_13: { motion: 'walk', mood: 'dizzy' },
  },
});
/** Food for the horse, before its nose. */
const atMouth = (what: Parameters<typeof picture>[0], parts = {}) =>
  picture(what, { at: [170, -170], size: 74, hidden: true }, parts);
const groom = (mood: 'love' | 'cry', slots = {}) =>
  person('groom', {
    mood,
    slots: {
      charm: { look: 'talisman', hidden: true },
      veil: { icon: 'draw:redVeil', at: 'face', size: 210, dy: 20, hidden: true },
      ...slots,
    },
    idle: 'animation',
    acts: {
      animation: { motion: 'run', mood },
      at_4: { motion: 'still', mood: 'shocked', shows: ['charm'] },
      at_5: { motion: 'lookAround', mood: 'shy', shows: ['veil'] },
      at_7: { motion: 'shake', mood: 'cold' },
      at_caught: { motion: 'handsOnHips', mood: 'smug' },
      at_plays: { motion: 'still', mood: 'shocked' },
      at_cards: { motion: 'no', mood: 'cry' },
    },
  });
const bride = person('bride', {
  pose: 'desk',
  mood: 'worried',
  slots: { flower: { icon: 'rose', at: 'handLeft', size: 130, dy: 20 } },
  acts: { at_caught: { motion: 'still', mood: 'shocked' }, at_plays: { motion: 'crossArms', mood: 'evil' } },
});

export default partInfoScene({
  id: 30011,
  name: '新娘快跑',
  title: '把马车加速到1000km/h',
  levelType: '动脑',
  view: { at: [0, -200], width: 750 },
  bubbles: {
    talk1: { at: [-45, 5], tail: 'right', who: 'nvSk' },
    talk2: { at: [-280, 10], who: 'nanSk' },
    talk3: { at: [-45, -10], who: 'nvSk' },
    talk4: { at: [-150, 60], who: 'loser' },
    talk5: { at: [160, 60], who: 'winner', tail: 'right' },
  },
  lines: {
    start: ['talk2', '别跑呀新娘，我也是新郎，留下来跟我结婚嘛', 2.5],
    start2: ['talk1', '我才不要，你不是我的新郎，我要回家', 2.5],
    drawing: ['talk1', '画里那匹母马，嫌自己太素'],
    iron: ['talk1', '马光着脚跑，这块铁可惜了'],
    caught: ['talk2', '终于追上你了', 1.5],
    plays: ['talk3', '我都叫你别追了咯，那这下子，我就跟你玩玩吧', 4.5],
    cards: ['talk4', '九十九盘了，让我回家吧'],
    last: ['talk5', '再来一盘，输了你洗碗'],
  },
  vain: {
    painting: { clothBox: ['talk1', '它想打扮，不想蒙脸'], else: 'drawing' },
    iron: 'iron',
    moonNode: ['talk1', '月亮没使上劲，你按久点'],
    nanNode: {
      massageDeviceBox: ['talk1', '给他按，他还当我答应了'],
      hammerBox: ['talk1', '打人可不行，打铁去'],
      wineJarBox: ['talk2', '喜酒都带来了，还说不嫁'],
      flowerBox: ['talk1', '花一给他，我就真嫁了'],
      brought: ['talk1', '别给他，他跑得够快了'],
    },
    nvSk: { clothBox: ['talk1', '我不盖，后面那位急着结婚'], else: ['talk1', '别管我，让马跑快点'] },
    mainNode: {
      clothBox: ['talk1', '马蒙着头，看不见路呀'],
      charmBox: ['talk1', '马定住了，我还跑啥'],
      cloudBox: ['talk1', '别淋我的马，淋后面那位'],
      flowerBox: ['talk1', '它不爱花，画里那匹才爱'],
    },
  },
  steps: [
    { id: 1, tips: '拖动鞭子给马', says: ['talk1', '鞭子甩个响就行，舍不得打你'] },
    { id: 2, tips: '拖动干草给马', says: ['talk1', '草加满，百公里油耗三捆'] },
    { id: 3, tips: '拖动红薯给马', says: ['talk1', '红薯加速，后面的憋住气'] },
    { id: 6, tips: '拖动饲料给马', says: ['talk1', '九十八号饲料，劲大'] },
    { id: 5, tips: '拖动红盖头给追来的男人', says: ['talk1', '盖头给你，你当新娘吧'] },
    { id: 7, tips: '拖动乌云给追来的男人', says: ['talk1', '下雨了，快回家收衣服'] },
    { id: 14, tips: '长按月亮' },
    { id: 4, tips: '左滑木门，|拖动符咒给追来的男人', says: ['talk1', '定身符，定三秒也够了'] },
    { id: 8, tips: '双击酒坛，|拖动饮料给马', says: ['talk1', '提神饮料，马眼睛都圆了'] },
    { id: 9, tips: '拖动锤子到铁块，|拖动马掌给马', says: ['talk1', '换双新鞋，还带气垫'] },
    { id: 10, tips: '拖动新娘的花到画上，|拖动画给马', says: ['talk1', '画里那匹马在前面等你'] },
    { id: 11, says: ['talk1', '按得太舒服，它不想走了'], errorTips: '您已游戏失败，不能拖动按摩器给马' },
    { id: 12, says: ['talk1', '当的一声，它以为下班了'], errorTips: '您已游戏失败，不能拖动锤子给马' },
    { id: 13, says: ['talk1', '它喝多了，走起了八字'], errorTips: '您已游戏失败，不能拖动酒坛给马' },
  ],
  game: {
    field: picture(backdrop('meadow', 'evening')),
    scenery: group(
      Object.fromEntries(
        Array.from({ length: 8 }, (_, i) => [
          `tree${i}`,
          picture('tree', { stands: [-935 + i * 375, -6], size: i % 2 ? 130 : 105 }),
        ]),
      ),
    ),
    road: picture(track, { at: [190, ROAD - 10] }),
    moon1: picture('moon', MOON),
    moon2: picture('moon', { ...MOON, tint: '#9fb4d8', hidden: true }),
    carriageSpeedLbl: words(
      '当前速度：1km/h',
      { letters: 40, color: '#ffffff', rim: '#4a3558', rimWidth: 8 },
      { at: [0, 305] },
    ),
    carriage: picture('carriage', { stands: [-67, ROAD + 8], scale: 0.95 }),
    inside: window([133, 122], { nvSk: figure(bride, { at: [0, -138], scale: 0.38 }) }, { at: [-50, -136] }),
    fartSk: picture(drawProp('stinkCloud', { color: '#e3dc6a' }), {
      at: [110, -245],
      size: 140,
      hidden: true,
    }),
    mainSk: figure(horse, { at: [245, ROAD - 15], scale: [-0.85, 0.85] }),
    while_1: picture('whip', { at: [150, -60], size: 130, hidden: true }),
    while_2: atMouth('icon:sheaf-of-rice'),
    while_3: atMouth('icon:roasted-sweet-potato'),
    while_6: atMouth('sack'),
    while_8: atMouth('can'),
    while_9: group(
      {
        left: picture('horseshoe', { at: [222, -362], size: 46 }),
        right: picture('horseshoe', { at: [272, -362], size: 46 }),
      },
      { hidden: true },
    ),
    while_13: atMouth('wineJar'),
    while_10: atMouth('pictureFrame', {
      horse: picture('icon:horse-face', { size: 44 }),
      rose: picture('icon:rose', { at: [19, 19], size: 30 }),
    }),
    massagerSk: figure(moving({ massager: 'massager' }, { animation: 'shake' }), { at: [325, -355], hidden: true }),
    hammerSk: figure(moving({ hammer: 'icon:hammer' }, { animation: 'strike' }), { at: [165, -350], hidden: true }),
    mainNode: area([230, 240], { at: [240, -230] }),
    cloud: picture('icon:cloud-with-rain', { at: [-280, 30], size: 130, hidden: true }),
    nanSk: figure(groom('love'), { at: [-285, ROAD - 10], scale: 0.66 }),
    nanNode: area([170, 330], { at: [-285, -190] }),
    painting: group(
      { frame: picture('pictureFrame', { size: 100 }), horse: picture('icon:horse-face', { size: 64 }) },
      { at: [-195, LOWER + 50], size: [110, 110] },
    ),
    iron: picture('anvil', { stands: [55, LOWER], size: 120 }),
    door: picture(drawProp('door', { open: 1 }), { stands: [-320, LOWER], size: [70, 124], hidden: true }),
    scratchSk: picture('scratches', { at: [-95, -150], size: 240, hidden: true }),
    loseNode: picture('exclamation', { at: [-150, 60], size: 80, hidden: true }),
    winNode: group(
      {
        night: picture(backdrop('meadow', 'moonless')),
        loser: figure(
          groom('cry', {
            s1: strip(-46, 16),
            s2: strip(0, 58),
            s3: strip(46, 16),
            s4: strip(-22, -44),
            s5: strip(22, -48),
          }),
          {
            at: [-150, -420],
            scale: 0.95,
          },
        ),
        winner: figure(person('bride', { mood: 'joy', pose: 'stand' }), { at: [160, -420], scale: 0.95 }),
        table: picture('table', { stands: [0, -560], size: 520 }),
        cards: picture('icon:joker', { at: [-40, -240], size: 90 }),
        cards2: picture('icon:flower-playing-cards', { at: [60, -240], size: 90 }),
      },
      { hidden: true },
    ),
  },
  boxes: {
    moonNode: touched([130, 130], { at: MOON.at }),
    cloudBox: carried('icon:cloud-with-rain', { at: [150, 205], size: 110 }),
    flowerBox: carried(undefined, { at: [-45, -165], size: [90, 90] }),
    whipBox: carried('whip', { at: [-320, UPPER], size: 100 }),
    strawBox: carried('icon:sheaf-of-rice', { at: [-195, UPPER], size: 84 }),
    sweetPotatoBox: carried('icon:roasted-sweet-potato', { at: [-70, UPPER], size: 96 }),
    feedBox: carried('sack', { at: [55, UPPER], size: 90 }),
    clothBox: carried('redVeil', { at: [180, UPPER], size: 100 }),
    massageDeviceBox: carried('massager', { at: [305, UPPER], size: 100 }),
    charmBox: carried('talisman', { stands: [-320, LOWER], size: 90, hidden: true }),
    doorBox: touched('door', { stands: [-320, LOWER], size: [70, 124] }),
    paintingBox: carried(
      'pictureFrame',
      { at: [-195, LOWER + 50], size: 100, hidden: true },
      { horse: picture('icon:horse-face', { size: 64 }), rose: picture('icon:rose', { at: [26, 26], size: 40 }) },
    ),
    drinkJarBox: carried('can', { stands: [-70, LOWER], size: 96, hidden: true }),
    wineJarBox: carried('wineJar', { stands: [-70, LOWER], size: 110 }),
    horseshoeBox: carried('horseshoe', { at: [50, LOWER + 45], size: 90, hidden: true }),
    hammerBox: carried('icon:hammer', { stands: [185, LOWER], size: 100 }),
  },
});
