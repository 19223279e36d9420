// The boss's cat stays for one evening. Whatever was bought for it is refused, whatever is lying about is just right.

import { animal, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, cover, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

/**
 * Lets `hidden` be written as a shorthand property, both for slots of a figure and for whole
 * pictures. What carries it is absent at the start, until an act or the level's code shows it.
 */
const hidden = true;
/**
 * The black pair that is dragged. The pair on the sofa, heiku2, is a separate white picture that
 * #please shows in step 4, so a change of colour here doesn't reach it.
 */
const TROUSERS = outfit('trousers', { color: 'black' });

/**
 * The act names are the ones the level passes to playAnimation: 'man' after a wish is met, 'he' at
 * the water, 'pao' in the dark, 'shui' at the end and 'qi' in the bathtub. The wet look in `shi`
 * is hidden until 'qi' shows it, so the cat is dry in the other acts.
 */
const cat = animal('cat', {
  mood: 'bored',
  slots: {
    ling: { icon: 'necktie', at: 'neck', size: 74 },
    shi: { look: 'wet', hidden },
  },
  acts: {
    man: { motion: 'happy', mood: 'happy' },
    pao: { motion: 'run', mood: 'joy' },
    he: { motion: 'eat', mood: 'happy' },
    shui: { motion: 'still', mood: 'asleep' },
    qi: { motion: 'shake', mood: 'angry', shows: ['shi'] },
  },
});
/**
 * Newspaper and paw prints sit at the same spot on the chest, and z 91 over 90 keeps the prints on
 * top of the paper. Both are hidden until 'kan' shows them together, which is how step 7 looks
 * once the paper is dropped on him. The act 'jing' names neither of them.
 */
const clerk = person('clerk', {
  mood: 'worried',
  slots: {
    baozhi: { icon: 'newspaper', at: 'chest', size: 150, dy: 50, z: 90, hidden },
    zhuayin: { icon: 'paw-prints', at: 'chest', size: 70, dy: 50, z: 91, hidden },
  },
  acts: {
    kan: { motion: 'idle', mood: 'bored', shows: ['baozhi', 'zhuayin'] },
    jing: { motion: 'scared', mood: 'shocked' },
  },
});
/**
 * The phone needs no `hidden` of its own, as the whole figure `wang` is hidden until winAnim shows
 * it.
 */
const boss = person('boss', { slots: { shouji: { icon: 'mobile-phone', at: 'handLeft', size: 100 } } });

/**
 * Step ids are the link to the level class, whose boxes name the same numbers; 11 is the trap,
 * reached by dropping the cat on 'yugang'. The number in wish_N is a step id too, so renumbering a
 * step means moving its line. In `game` stand the results and in `boxes` the things to handle: the
 * closed laptop and the lit diannao2 share one place and size, so one seems to turn into the
 * other. The area mao_move has no picture and lies over the cat, which the level hides while it is
 * lifted.
 */
export default sceneScoreScene({
  id: 25489,
  name: '老板的猫来了',
  title: '哄好老板的猫',
  loses: { at: 1, back: 'mistake' },
  levelType: '找茬',
  bar: '满意度：',
  view: { at: [0, -200], width: 740 },
  messageAt: [0, 250],
  bubbles: {
    chen_talk: { at: [225, 60], tail: 'right' },
    mao_talk: { at: [-30, -150], voice: 'girl' },
    wang_talk: { at: [-215, 100] },
  },
  vain: {
    jinwo: ['chen_talk', '三千块的金窝，它看都不看'],
    guantou: ['chen_talk', '进口罐头，它闻了闻，埋了'],
    beizi: ['mao_talk', '杯子别收，我还没推呢'],
    heiku: ['mao_talk', '往沙发上放，我好掉毛'],
    baozhi: ['mao_talk', '等他看的时候，我再坐上去'],
    yugang: ['mao_talk', '那是水，你想都别想'],
    mao_move: [
      ['mao_talk', '我只是来视察工作的'],
      ['mao_talk', '贵的都拿走，我喜欢不要钱的'],
    ],
    zhixiang: ['mao_talk', '那个看着，像没花钱'],
    mao: { else: ['mao_talk', '我只是来视察工作的'] },
  },

  lines: {
    wish_1: ['mao_talk', '窝太贵，我睡不踏实'],
    wish_3: ['mao_talk', '太安静了，想听个响'],
    wish_4: ['mao_talk', '这沙发太干净，我的毛没处显摆'],
    wish_5: ['mao_talk', '爪子痒，想拆个拆不完的'],
    wish_6: ['mao_talk', '碗里的水不滴答，喝着没劲'],
    wish_7: ['mao_talk', '他看什么，我就坐什么'],
    wish_8: ['mao_talk', '哪儿关着，我就想去哪儿'],
    wish_9: ['mao_talk', '灯这么亮，我怎么跑酷'],
    wish_10: ['mao_talk', '门口那箱子，是要送我走吗'],
    '10001': ['chen_talk', '这猫的年终奖比我还多'],
    win: ['wang_talk', '这封涨工资的邮件，谁写的'],
    win2: ['chen_talk', '它踩的'],
  },
  steps: [
    { id: 1, tips: '拖动纸箱给猫', says: ['chen_talk', '三千块的窝，它睡纸箱'] },
    { id: 2, tips: '点击打开电脑', says: ['chen_talk', '别踩，那是给老板的邮件'] },
    { id: 3, gone: true, tips: '拖动杯子给猫', says: ['chen_talk', '它就爱听个响'] },
    { id: 4, tips: '拖动黑裤子到沙发', says: ['chen_talk', '五秒钟，黑裤子变白裤子'] },
    { id: 5, tips: '下滑墙上的卫生纸', says: ['chen_talk', '两块钱的纸，够它拆一晚上'] },
    { id: 6, tips: '点击饮水机', says: ['chen_talk', '新碗不用，非喝滴下来的'] },
    { id: 7, tips: '拖动报纸给小陈', says: ['chen_talk', '我看哪版，它坐哪版'] },
    { id: 8, tips: '双击房门', says: ['chen_talk', '开门它不走，关门它要走'] },
    { id: 9, tips: '长按电灯开关', says: ['chen_talk', '关灯就跑酷，从不迟到'] },
    { id: 10, tips: '右滑门边的行李箱', says: ['chen_talk', '把箱子藏好，它还当要回家呢'] },
    {
      id: 11,
      trap: true,
      errorTips: '您已游戏失败，不能拖动猫到浴缸',
      says: ['mao_talk', '老板，来接我，现在'],
    },
  ],
  game: {
    room: picture(backdrop('livingRoom')),
    men: picture('door', { stands: [-280, -270], scale: 0.86 }),
    men2: picture(drawProp('door', { open: true }), { stands: [-286, -271], scale: 0.86, hidden }),
    shafa: picture('sofa', { stands: [-50, -393], scale: 0.98 }),
    wan: picture('bowl', { stands: [150, -405], size: 84 }),
    heiku2: picture(outfit('trousers', { color: 'white' }), { at: [52, -312], size: 95, angle: 84, hidden }),
    wang: figure(boss, { at: [-215, -535], scale: 1.02, hidden }),
    chen: figure(clerk, { at: [245, -520], scale: 1.02 }),
    mao: figure(cat, { at: [-60, -395], scale: 1 }),
    yugang: picture('bathtub', { stands: [190, -655], size: 250 }),
    zhixiang2: picture('carton', { stands: [-60, -425], size: 190, hidden }),
    diannao2: picture(
      drawProp('laptop', { on: true }),
      { stands: [-130, -650], size: 120, hidden },
      { paws: picture('icon:paw-prints', { size: 56 }) },
    ),
    suipian: picture('shards', { stands: [-60, -480], size: 120, hidden }),
    zhidui: picture('icon:roll-of-paper', { stands: [60, -470], size: 90, hidden }),
  },
  boxes: {
    mao_move: carried(undefined, { at: [-60, -290], size: [150, 130] }),
    jinwo: carried('throne', { stands: [-270, -520], size: 160 }),
    guantou: carried('icon:canned-food', { stands: [-175, -520], size: 76 }),
    zhixiang: carried('carton', { stands: [-290, -650], size: 130 }),
    diannao: touched(drawProp('laptop', {}), { stands: [-130, -650], size: 120 }),
    baozhi: carried('icon:rolled-up-newspaper', { stands: [-112, -532], size: 96 }),
    beizi: carried('icon:glass-of-milk', { stands: [-22, -650], size: 92 }),
    heiku: carried(TROUSERS, { at: [28, -520], size: 80 }),
    zhi: touched('icon:roll-of-paper', { at: [-45, 45], size: 90 }),
    yinshuiji: touched('waterDispenser', { stands: [135, -330], size: 105 }),
    di: picture('icon:droplet', { at: [112, -262], size: 44, hidden }),
    men_box: touched([180, 370], { at: [-285, -84] }),
    kaiguan: touched('lightSwitch', { at: [65, 45], size: 76 }),
    xingli: touched('suitcase', { stands: [-195, -365], size: 100 }),
    hei: group({ ye: cover({ opacity: 150 }) }, { hidden }),
  },
});
