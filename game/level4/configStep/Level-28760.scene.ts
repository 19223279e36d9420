// A consort stamps all that she has with "the emperor was here" before her rival comes to pay respects. The
// rival knows the seal: she has carved hers out of a radish, too. The parrot says whatever it has heard last.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, collage, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Lets an option say just `hidden`, for slots and pictures that start out of sight and wait for
 * their step or line.
 */
const hidden = true;
/**
 * The print that a radish leaves, as opposed to the radish itself, which is 'radishSeal'. Most
 * steps leave it on the thing they stamp, and it is part of the robe too. The character is inset
 * by 8 on both sides of the 90 square: 8 + 74 + 8.
 */
const seal = drawing(
  () => rect(0, 0, 90, 90, '#d8382f', 8) + written('御', 8, 8, 74, 74, '#fff1dd'),
  () => ({ x: 0, y: 0, width: 90, height: 90 }),
);

/**
 * What the stamped towel turns into. As the thing longpao it waits behind step 8 at [285, -385],
 * the same spot as the towel, so the robe appears where the towel was. Step 12 then takes it from
 * there. Its size of 130 there matches the outfit's here, which keeps the seal at 36.
 */
const robe = collage([outfit('emperor'), 0, 0, 130], [seal, 0, 0, 36]);

/**
 * She wears 'nothing' because her clothes are slots: the pink dress goes and the emperor's robe
 * comes with step 12. Clothes set in `wears` would stay on through the change. The robe in the
 * slot is the plain outfit without a seal, so the scene adds one as after_12, placed on her chest
 * at [-79, -142]; if she is moved or scaled, move it as well. The kiss mark comes with step 11,
 * together with the kissing face.
 */
const consort = person('consort', {
  wears: 'nothing',
  mood: 'smug',
  slots: {
    before_12: { wear: 'palace', color: 'pink' },
    after_12: { wear: 'emperor', hidden },
    after_11: { icon: 'kiss-mark', at: 'face', size: 46, dx: 42, dy: 26, hidden },
  },
  acts: {
    at_11: { motion: 'still', mood: 'kiss' },
    at_12: { motion: 'handsOnHips', mood: 'smug' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * The same kind of person as the consort, told apart by the teal dress and the topknot. Her own
 * radish is a hidden slot that only the act at_win3 shows, so that it stays a surprise until she
 * says that her seal is carved from one too. There she is turned left, towards the consort, who
 * stands at x -80 while she is at 230.
 */
const rival = person('consort', {
  color: 'teal',
  hair: 'topknot',
  mood: 'smug',
  slots: { luobo: { icon: 'draw:radishSeal', at: 'handRight', size: 90, hidden } },
  acts: {
    at_come: { motion: 'walk', mood: 'smug' },
    at_win: { motion: 'lookAround', mood: 'shocked' },
    at_win3: { motion: 'give', mood: 'smug', view: 'left', shows: ['luobo'] },
    at_lose: { motion: 'laugh', mood: 'joy' },
  },
});
/**
 * Appears only on the page win4. The desk pose needs something in front of it: the counter and the
 * soup share his x of -60, so move the three together.
 */
const emperor = person('emperor', { mood: 'sad', acts: { animation: { motion: 'still', pose: 'desk', mood: 'sad' } } });
/**
 * Stands beside the emperor on win4 and looks shy when asked where the radish in the soup has
 * gone.
 */
const cook = person('chef', { mood: 'shy', acts: { animation: { motion: 'still', mood: 'shy' } } });

/**
 * The tray holds 12 radishes for 13 steps, as step 12 takes the robe that step 8 makes. Step 4 is
 * a trap `unless` 11 is done, for the parrot keeps what it heard last. The balloon shows this: a
 * radish before 11, then a heart. If the parrot is stamped too early, the group before_spoilt_4,
 * which holds the heart, goes, and after_spoilt_4 puts the radish back, so a later 11 cannot bring
 * the heart. The bubble talk2 belongs to before_open and to the guest, since the rival already
 * speaks from outside the door.
 */
export default doorScene({
  id: 28760,
  name: '死对头来请安',
  title: '盖满御印再开门',
  levelType: '动脑',
  view: { at: [-20, -50], width: 750 },
  bubbles: {
    talk1: { at: [-80, 95], who: 'mainSk' },
    talk2: { at: [230, 95], who: ['before_open', 'guest'], tail: 'right', mood: 'smug' },
    talk3: { at: [60, 190], tail: 'right', voice: 'monster', who: 'thing_4' },
    talk4: { at: [-60, 60], who: 'huangshang' },
  },
  lines: {
    start: ['talk2', '姐姐开门，皇上多久没来啦'],
    start2: ['talk1', '得像皇上刚走，鹦鹉还喊萝卜呢'],
    not_13: ['talk1', '等等，还不像皇上来过'],
    win: ['talk2', '皇上昨晚在姐姐这'],
    win2: ['talk1', '可不，蚊子都是他打的'],
    win3: ['talk2', '巧了，我的章也是萝卜刻的'],
    win4: ['talk4', '朕的萝卜汤，萝卜呢'],
    spoilt_4: ['talk3', '萝卜，萝卜，改不了口了'],
    nearly: ['talk2', '皇上来是来过，凳子没坐热就走了'],
    lose: ['talk2', '这屋里冷清得能养蘑菇'],
    lose_4: ['talk2', '鹦鹉说了，来的不是皇上，是萝卜'],
  },
  vain: {
    longpao: ['talk1', '这可是龙袍，别乱来'],
    before_11: { thing_4: ['talk1', '它听见啥学啥，得有人喊我爱妃'] },
  },
  tray: { what: 'radishSeal', count: 12, size: 100 },
  room: {
    palace: picture(backdrop('room'), { tint: '#ffe0d8' }),
    men: door('palaceGate'),
    kuang: picture('pictureFrame', { at: [-160, 300], size: 150 }),
    bed: picture('bed', { stands: [-215, -265], size: 300 }),
    chajin: picture('wallShelf', { at: [30, 150], size: 260 }),
  },
  scene: {
    mainSk: figure(consort, { at: [-80, -420], scale: 0.92 }),
    after_12: picture(shadowless(seal), { at: [-79, -142], size: 52, hidden }),
    mao: figure(animal('cat', { mood: 'sleepy' }), { at: [75, -440], scale: 0.42 }),
    guest: figure(rival, { at: [230, -420], scale: 0.92, hidden }),
    // What the parrot says. Once it is stamped, that stays.
    qipao: picture('icon:speech-balloon', { at: [195, 345], size: 84 }),
    before_11: picture('radishSeal', { at: [195, 350], size: 44 }),
    before_spoilt_4: group({ after_11: picture('icon:red-heart', { at: [195, 350], size: 40, hidden }) }),
    after_spoilt_4: picture('radishSeal', { at: [195, 350], size: 44, hidden }),
  },
  things: { longpao: { what: robe, at: [285, -385], size: 130, behind: 8 } },
  pages: {
    win4: {
      gong: picture(backdrop('palace')),
      chushi: figure(cook, { at: [190, -400], scale: 0.85 }),
      huangshang: figure(emperor, { at: [-60, -400], scale: 0.95 }),
      zhuozi: picture(drawProp('counter', { color: 'red' }), { stands: [-60, -408], size: 330 }),
      tang: picture('icon:bowl-with-spoon', { at: [-60, -235], size: 90 }),
    },
  },
  steps: [
    {
      id: 1,
      tips: '拖动萝卜章到包子',
      says: '皇上捏过，嫌里面没有萝卜',
      on: [-40, 165],
      size: 90,
      was: 'steamedBun',
      gets: seal,
    },
    {
      id: 2,
      tips: '拖动萝卜章到茶杯',
      says: '皇上喝剩的，我供着',
      on: [70, 165],
      size: 80,
      was: 'icon:teacup-without-handle',
      gets: seal,
    },
    {
      id: 3,
      tips: '拖动萝卜章到墙上的画',
      says: '御笔亲题，画的是猪还是龙',
      at: [-160, 300],
      size: 84,
      was: 'icon:pig-face',
      gets: seal,
    },
    {
      id: 5,
      tips: '拖动萝卜章到蚊子',
      says: '皇上亲手打的，舍不得擦',
      at: [-30, 315],
      size: 90,
      was: 'icon:mosquito',
      gets: seal,
    },
    {
      id: 6,
      tips: '拖动萝卜章到被子',
      says: '皇上盖过，嫌短',
      area: [180, 120, { at: [-260, -185] }],
      at: [-260, -200],
      gets: seal,
    },
    {
      id: 7,
      tips: '拖动萝卜章到窗户',
      says: '皇上从这看过月亮',
      at: [-280, 130],
      size: 150,
      was: 'window',
      gets: seal,
    },
    {
      id: 8,
      tips: '拖动萝卜章到黄浴巾',
      says: '浴巾盖了章，就是龙袍',
      at: [285, -385],
      size: 120,
      was: drawProp('towel', { color: 'gold' }),
    },
    {
      id: 9,
      tips: '拖动萝卜章到蜡烛',
      says: '皇上吹灭的，一口气',
      on: [-190, -445],
      size: 100,
      was: drawProp('waxCandle', { on: 1 }),
      now: 'waxCandle',
      gets: seal,
    },
    {
      id: 10,
      tips: '拖动萝卜章给猫',
      says: '御猫，皇上摸过，它没理',
      area: [110, 120, { at: [75, -370] }],
      at: [75, -385],
      gets: seal,
      front: true,
    },
    {
      id: 11,
      tips: '拖动萝卜章给娘娘',
      says: '皇上亲过这边，还喊我爱妃',
      area: [170, 330, { at: [-80, -150] }],
    },
    {
      id: 4,
      tips: '拖动萝卜章到鹦鹉',
      says: ['talk3', '盖了章，我就改不了口了'],
      at: [115, 325],
      size: 130,
      was: drawProp('birdcage', { inside: ['icon:parrot'] }),
      gets: [seal, 26],
      trap: '您已游戏失败，鹦鹉还在说萝卜，不能先给它盖章',
      unless: 11,
    },
    {
      id: 12,
      tips: '拖动龙袍给娘娘',
      says: '皇上走得急，衣服都忘了',
      area: [130, 250, { at: [-80, -120] }],
      takes: 'longpao',
    },
    { id: 13, tips: '最后拖动萝卜章到门', area: DOOR },
  ],
});
