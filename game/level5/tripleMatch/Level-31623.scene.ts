// An old couple never had a wedding photo, and a studio lends whatever
// comes in threes. One kind is broccoli among the flowers, and he is not dizzy but hungry: he eats it, and when the photographer
// says "aubergine", the bouquet as well. What a studio keeps aubergines for is heard then.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, flash, photoOf, picture } from '../../../workshop/kit/index.ts';
import { shelfScene } from './tripleMatch.scene.ts';

const grandma = person('oldWoman', {
  mood: 'shy',
  slots: {
    nainaishenti2: { wear: 'wedding', hidden: true },
    kouhong: { look: 'lipstick', hidden: true },
    xianglian: { look: 'necklace', hidden: true },
    hua: { icon: 'bouquet', at: 'handRight', size: 130, hidden: true },
  },
  acts: {
    talk: { motion: 'talk', mood: 'happy' },
    glad: { motion: 'happy', mood: 'joy' },
    sees: { motion: 'still', mood: 'shocked' },
  },
});
const grandpa = person('oldMan', {
  mood: 'bored',
  slots: {
    yeyeshenti2: { wear: 'suit', color: 'navy', hidden: true },
    yanjing: { look: 'glasses', hidden: true },
    maozi: { look: 'topHat', hidden: true },
    hua: { icon: 'bouquet', at: 'handRight', size: 120, hidden: true },
    e_douxian: { icon: 'draw:dizzy', at: 'head', size: 120, dy: -20 },
  },
  acts: { glad: { motion: 'idle', mood: 'shy' }, eats: { motion: 'eat', mood: 'joy' } },
});
const photographer = person('man', {
  wears: 'casual',
  hair: 'curly',
  mood: 'happy',
  slots: { camera: { icon: 'camera', at: 'handRight', size: 110 } },
  acts: {
    shout: { motion: 'wave', mood: 'joy' },
    shoots: { motion: 'point', view: 'left', mood: 'joy' },
    waits: { motion: 'idle', mood: 'worried' },
  },
});
/** The only one in fifty years. */
const PHOTO = photoOf([
  person('oldWoman', {
    wears: 'wedding',
    mood: 'joy',
    slots: { lips: { look: 'lipstick' }, beads: { look: 'necklace' } },
  }),
  person('oldMan', {
    wears: 'suit',
    color: 'navy',
    mood: 'hungry',
    slots: {
      hat: { look: 'topHat' },
      glasses: { look: 'glasses' },
      lunch: { icon: 'bouquet', at: 'face', size: 130, dy: 45 },
    },
  }),
]);
/** Wrapped like flowers, and it is lunch. */
const greens = collage(['icon:bouquet', 0, 0, 100], ['icon:broccoli', -16, 16, 56]);
const floats = component('NodeAnimation', { size: 10, seconds: 3 });

export default shelfScene({
  id: 31623,
  name: '又摆满货架了',
  title: '凑齐三个，拍张婚纱照',
  levelType: '动脑',
  view: {
    at: [0, -165],
    width: 750,
    of: {
      studio: picture(backdrop('shop', 'evening')),
      photographer: figure(photographer, { at: [225, -480], scale: 0.85 }),
      wife: figure(grandma, { at: [-225, -480], scale: 0.9 }),
      husband: figure(grandpa, { at: [5, -480], scale: 0.9 }),
    },
  },
  bubbles: {
    role1_talk_kc: { at: [-200, -60], who: 'oldWife' },
    role2_talk_kc: { at: [170, 60], who: 'boss', tail: 'right' },
    role3_talk_kc: { at: [0, -60], who: 'oldHusband', tail: 'right' },
    role1_talk: { at: [-120, 262], who: 'mainRole' },
    role3_talk: { at: [120, 262], who: 'yeye', tail: 'right' },
    role2_talk: { at: [215, 262], who: 'photographer', tail: 'right' },
  },
  lines: {
    start: ['role1_talk_kc', '结婚五十年，还没拍过婚纱照'],
    start2: ['role2_talk_kc', '三个一样凑一格，后排也有货'],
    start3: ['role3_talk_kc', '拍啥，我这张脸你天天看'],
    start4: ['role1_talk_kc', '所以才想看你穿一回西装'],
    start5: ['role3_talk_kc', '行，拍快点，我站着都晃'],
    win: ['role2_talk', '一二三，茄子'],
    win2: ['role3_talk', '生的咋吃，我先吃这个'],
    win3: ['role1_talk', '五十年就这一张，你在啃花'],
    full: ['role3_talk', '那格满了，先搬走一个'],
    tight: ['role3_talk', '就剩一个空了，想好再放'],
    mixed: ['role1_talk', '有一把，他盯着直咽口水'],
    lose: ['role1_talk', '堵死了，难道再等五十年'],
  },
  vain: { stool: ['role2_talk', '那凳子是给相机坐的'] },
  tips: '拖动三个一样的到同一格',
  board: { map: { x: 3, y: 3 }, typeTotal: 12, blockTotal: 12, emptyBoxTotal: 4, pairedTotal: 2, blankBoxConfig: '' },
  wares: {
    1: ['floorLamp', ['role1_talk', '灯真亮，他眼都睁不开了']],
    2: ['icon:bouquet', ['role1_talk', '五十年第一束花，还是借的']],
    3: ['carpet', ['role1_talk', '红毯一铺，他走路都顺拐了']],
    5: ['icon:eggplant', ['role1_talk', '照相馆咋还借茄子']],
    8: ['weddingDress', ['role1_talk', '正合身，我等它五十年了']],
    9: ['suit', ['role1_talk', '西装一穿，像来收水费的']],
    11: [greens, ['role1_talk', '这三把花，他闻着闻着没了']],
    12: ['icon:camera', ['role1_talk', '相机一来，他手往哪放都不对']],
    14: ['icon:glasses', ['role3_talk', '这下看清了，原来娶的是你']],
    16: ['lipstick', ['role1_talk', '口红抹好了，今天不喝汤']],
    17: ['icon:top-hat', ['role1_talk', '戴上帽子，他终于比我高了']],
    19: ['necklace', ['role1_talk', '亮吧，塑料的，别说出去']],
  },
  opening: {
    studio: picture(backdrop('shop', 'evening')),
    boss: figure(photographer, { at: [172, -390], scale: 0.85, starts: 'shout' }),
    oldWife: figure(grandma, { at: [-230, -560], scale: 0.9 }),
    oldHusband: figure(grandpa, { at: [5, -560], scale: 0.9 }),
  },
  room: {
    studioWall: picture(backdrop('room'), { stands: [-375, 1030] }),
    new_3: picture('carpet', { at: [0, 92], size: 430, hidden: true }),
    new_1: picture('floorLamp', { stands: [-300, 138], scale: 0.5, hidden: true }),
    new_5: picture('icon:eggplant', { stands: [176, 50], size: 66, hidden: true }),
    stool: picture('stool', { stands: [300, 99], scale: 0.5 }),
    new_12: picture('icon:camera', { at: [300, 186], size: 76, hidden: true }),
    mainRole: figure(grandma, { at: [-74, 46], scale: 0.38 }),
    yeye: figure(grandpa, { at: [75, 46], scale: 0.38 }),
    photographer: figure(photographer, { at: [285, 50], scale: 0.43, starts: 'shoots', hidden: true }),
    aixin: picture(drawProp('hearts'), { at: [0, 205], size: 64, hidden: true, has: [floats] }),
  },
  game: {
    after_win3: picture(PHOTO, { at: [0, -260], size: 520, hidden: true }),
    flash: flash(),
    lose_img: figure(photographer, { at: [0, -560], scale: 0.9, starts: 'waits', hidden: true }),
  },
});
