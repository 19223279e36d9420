// Ten people in an old hall. A priest finds out the zombies among them, one trick after the other.

import { drawProp, person, type RoleName } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, SKIPPING } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/** Everybody may turn out to be a zombie, so everybody can do both: react as people do (1), and as zombies do (2). */
const someone = (who: RoleName) =>
  person(who, {
    idle: '00daiji',
    slots: {
      green: { face: 'sick', hidden: true },
      fangs: { look: 'fangs', hidden: true },
      hat: { look: 'officialHat', hidden: true },
      nails: { look: 'longNails', hidden: true },
      charm: { look: 'talisman', hidden: true },
      shades: { look: 'sunglasses', hidden: true },
      smoke: { icon: 'draw:smoke', at: 'head', size: 150, hidden: true },
      rope: { ...SKIPPING, hidden: true },
      rice: { icon: 'draw:rice', hidden: true },
      incense: { icon: 'draw:incense', hidden: true },
      pan: { icon: 'draw:pan', size: 150, hidden: true },
    },
    acts: {
      '01tiaosheng1': { motion: 'hop', mood: 'joy', seconds: 0.6, shows: ['rope'] },
      '01tiaosheng2': { motion: 'hop', seconds: 2.4, shows: ['rope'] },
      '02tuo1': { motion: 'bow', view: 'side', seconds: 1.8 },
      '02tuo2': { motion: 'no' },
      '03beici1_1': { motion: 'shake', mood: 'shocked' },
      '03beici1_2': { motion: 'laugh', mood: 'joy' },
      '03beici2_1': 'hit',
      '03beici2_2': 'scared',
      '04zhijia1': { motion: 'happy', mood: 'happy', seconds: 1.6 },
      '04zhijia2': { motion: 'haunt', shows: ['nails'] },
      '05huomi1': { motion: 'eat', mood: 'joy', shows: ['rice'] },
      '05nuomi2': 'stomp',
      '06jixue1': { motion: 'dance', mood: 'joy', seconds: 0.8 },
      '06jixue2': 'sleep',
      '07buliao1': { motion: 'cry', mood: 'cry' },
      '07buliao2': 'wave',
      '08fuzhou1': { motion: 'laugh', mood: 'joy', shows: ['charm'] },
      '08fuzhou2': { motion: 'still', shows: ['charm'] },
      '09yangguang1': { motion: 'handsOnHips', mood: 'happy', shows: ['shades'] },
      '09yangguang2': { motion: 'coverEyes', shows: ['smoke'] },
      '10chixiang': { motion: 'eat', mood: 'sick', shows: ['incense', 'fangs', 'hat'] },
      cooks: { motion: 'nod', shows: ['pan'] },
    },
  });
/**
 * One place in the back row, five people 145 apart from x -290 to 290. Each call of `someone`
 * builds a person of its own with the full set of acts, so that any of the ten can be the next one
 * found.
 */
const behind = (who: RoleName, x: number) => figure(someone(who), { at: [x, -188], scale: 0.58 });
/**
 * The front row stands 80 lower, at -268 against -188, at the same scale, so position and overlap
 * alone make the depth. Its people are listed after the back row in `humanRoot` to be drawn over
 * it, and stand mostly in its gaps: x -215 lies between -290 and -145.
 */
const before = (who: RoleName, x: number) => figure(someone(who), { at: [x, -268], scale: 0.58 });

/**
 * His sword, bag and bottle of blood are slots drawn on him, not pictures of their own. What the
 * player touches are `swordBox`, `bagBox` and `chickenBloodBox`, areas without a picture laid over
 * these slots. Two slots start hidden for the moment the bag is opened: the tilted sack `bao_kai`
 * and the bottle `jixue`. Anything added to his hands that can be dragged needs both, a slot here
 * and a box there.
 */
const priest = person('scholar', {
  color: 'yellow',
  slots: {
    beard: { look: 'moustache', color: 'black' },
    jian: { icon: 'draw:peachSword', at: 'behind', size: 330, dy: -50 },
    bao: { icon: 'draw:sack', at: 'handLeft', size: 120 },
    jixue: { icon: 'draw:medicineBottle', color: 'red', at: 'handLeft', size: 84, dy: -70, hidden: true },
    bao_kai: { icon: 'draw:sack', at: 'handLeft', size: 120, turn: 24, hidden: true },
  },
  acts: { hungry: { motion: 'thumbsUp', mood: 'hungry' } },
});
/**
 * The one who lies there openly. In the scene its scale of [-0.52, 0.52] mirrors it, `deadBody` is
 * the area that takes the white cloth in step 7, and the hidden `cloth` of 372 by 225 is what then
 * covers it.
 */
const body = person('undead', { pose: 'lie', mood: 'asleep' });

/**
 * The boxes over his things are written as absolute positions, so they have to move when he does.
 * `bagBox` at [-330, -480] lies 62 to the left and 110 above this point, and `swordBox` at [-210,
 * -320] lies 58 to the right and 270 above.
 */
const PRIEST = [-268, -590] as const;

/**
 * Nine steps find one zombie each among ten people, so one person is left for the lines `12` to
 * `14` and confesses as well. Step 10, the incense, is the mistake. `chickenBloodBox` and
 * `charmBox` start hidden, which is why the tips of steps 6 and 8 have two halves; the talisman
 * `corner` peeping out by the statue hints at the second. Pairs rely on their order: `opened` lies
 * behind the closed `window` at the same spot, so taking away `window` opens it. The question
 * marks sway at different speeds to keep them out of step.
 */
export default partInfoScene({
  id: 30042,
  name: '找出僵尸',
  title: '找出僵尸',
  closes: '14',
  levelType: '真假',
  sounds: { work_rub: { sound: 'scratch' } },
  bubbles: {
    talk1: { at: [-225, -235], who: 'mainSk' },
    talk2: { at: [60, 40], who: 'anybody', voice: 'ghost' },
  },
  vain: {
    deadBody: 'fellow',
    mainNode: { clothBox: 'cover' },
    humanRoot: { clothBox: 'cover' },
    mainSk: {
      clothBox: 'cover',
      incenseBox: ['talk1', '香先收着，别让他们开饭'],
      brought: ['talk1', '别给我，拿去试他们'],
    },
  },
  lines: {
    '11': ['talk1', '我们得把他们之中的僵尸给找出来', 1.5],
    guess: ['talk1', '看脸不准，上次抓的是我舅舅'],
    bow: ['talk1', '光看不准，僵尸的腰弯不下去'],
    hands: ['talk1', '手都垂着，僵尸从来不剪指甲'],
    statue: ['talk1', '它不怕痒，得按住不放'],
    lift_incenseBox: ['talk1', '香一拿起来，谁咽口水了'],
    cover: ['talk1', '活人不盖白布，盖躺着的那个'],
    fellow: ['talk1', '这个不用找，他自己躺好了'],
    '12': ['talk1', '终于找完了，就剩你一个活人'],
    '13': ['talk2', '大师，我也是，不过我会做饭'],
    '14': ['talk1', '那你留下吧，晚上吃啥'],
  },
  steps: [
    { id: 1, tips: '拖动跳绳给人群', says: ['talk1', '跳绳半天才跳一下，你出来'] },
    { id: 2, tips: '下滑人群', says: ['talk1', '让大家鞠个躬，就你腰是直的'] },
    { id: 3, gone: true, tips: '拖动道士背后的剑给人群', says: ['talk1', '桃木剑挠痒痒，就你不敢笑'] },
    { id: 4, tips: '上滑人群', says: ['talk1', '手一举，指甲比筷子还长'] },
    { id: 5, tips: '拖动糯米给人群', says: ['talk1', '有糯米饭不吃，你不对劲'] },
    { id: 6, gone: true, tips: '滑动道士的布袋，|拖动鸡血给人群', says: ['talk1', '打了鸡血都没精神，你不是人'] },
    { id: 7, tips: '拖动白布给地上的人', says: ['talk1', '大家都在哭，就你喊他老乡'] },
    { id: 8, tips: '长按石像，|拖动符给人群', says: ['talk1', '符一贴，就你站得像根木头'] },
    { id: 9, tips: '双击窗户', says: ['talk1', '大家都在补钙，就你在冒烟'] },
    { id: 10, says: ['talk1', '坏了，怎么全都吃上香了'], errorTips: '您已游戏失败，不能拖动香给人群' },
  ],
  game: {
    hall: picture(backdrop('room', 'creepy')),
    opened: picture(drawProp('shutters', { open: 1 }), { stands: [0, 213], scale: 0.74 }),
    window: picture('shutters', { stands: [0, 213], scale: 0.74 }),
    humanRoot: group({
      uncle: behind('man', -290),
      aunt: behind('mother', -145),
      worker: behind('worker', 0),
      beauty: behind('beauty', 145),
      clerk: behind('clerk', 290),
      boss: before('boss', -215),
      nurse: before('nurse', -70),
      granny: before('oldWoman', 65),
      girl: before('girl', 185),
      boy: before('schoolboy', 285),
    }),
    lightSk: picture('lightBeam', { at: [0, -20], size: [620, 560], opacity: 150, hidden: true }),
    mainNode: area([680, 350], { at: [0, -90] }),
    winNode: group(
      {
        table: picture('table', { stands: [60, -302], scale: 0.7 }),
        dinner: picture('hotpot', { stands: [60, -220], size: 120 }),
      },
      { hidden: true },
    ),
    fellow: figure(body, { at: [90, -455], scale: [-0.52, 0.52] }),
    deadBody: area([300, 130], { at: [100, -385] }),
    cloth: picture(drawProp('dustSheet', { color: 'white' }), { at: [110, -392], size: [372, 225], hidden: true }),
    corner: picture('talisman', { at: [262, -404], size: 44, angle: 24 }),
    statue: picture('statue', { stands: [320, -440], scale: 0.5 }),
    mainSk: figure(priest, { at: PRIEST, scale: 0.62 }),
    loseNode: group(
      {
        who: picture('question', { at: [-210, 190], size: 80, has: [component('NodeAnimation')] }),
        whoElse: picture('question', { at: [0, 215], size: 95, has: [component('NodeAnimation', { seconds: 1.6 })] }),
        whoNot: picture('question', { at: [210, 190], size: 80, has: [component('NodeAnimation', { seconds: 1.8 })] }),
      },
      { hidden: true },
    ),
  },
  boxes: {
    bodyBox: touched([710, 380], { at: [0, -75] }),
    windowBox: touched([230, 220], { at: [0, 295] }),
    bagBox: touched([100, 120], { at: [-330, -480] }),
    chickenBloodBox: carried(undefined, {
      at: [-330, -430],
      size: [100, 100],
      hidden: true,
    }),
    swordBox: carried(undefined, { at: [-210, -320], size: [100, 130] }),
    statueNode: touched([150, 190], { at: [305, -367] }),
    charmBox: carried('talisman', { stands: [310, -450], hidden: true }),
    skippingRopeBox: carried('skippingRope', { stands: [-130, -640] }),
    stickyRiceBox: carried('rice', { stands: [15, -640] }),
    clothBox: carried(drawProp('dustSheet', { color: 'white' }), { stands: [165, -640], size: 120 }),
    incenseBox: carried('incense', { stands: [310, -640] }),
  },
});
