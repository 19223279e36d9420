// A teacher climbs the stairs and always arrives on the same floor. Upstairs a girl writes her homework, and her grandmother knows a spell.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, onShelf, picture, window, words } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;

const teacher = person('teacher', {
  mood: 'neutral',
  slots: {
    bag: { icon: 'briefcase', at: 'handLeft', size: 110 },
    tea: held('teacup-without-handle'),
    shoe: held('running-shoe'),
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'worried' },
    walk: { motion: 'walk', mood: 'neutral' },
    while: { motion: 'think', mood: 'dizzy' },
    while_3: { motion: 'drink', mood: 'happy', shows: ['tea'] },
    while_6: { motion: 'scared', mood: 'scared' },
    while_7: { motion: 'still', mood: 'shocked', shows: ['shoe'] },
    at_win2: { motion: 'wave', mood: 'happy' },
  },
});
const grandmother = person('oldWoman', {
  mood: 'smug',
  slots: { fan: { icon: 'folding-hand-fan', at: 'handRight', size: 110 } },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    while: { motion: 'haunt', mood: 'evil' },
    at_lose: { motion: 'shake', mood: 'scared' },
    at_win: { motion: 'wipe', mood: 'happy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
const girl = person('girl', {
  pose: 'desk',
  mood: 'worried',
  acts: {
    animation: { motion: 'write', pose: 'desk', mood: 'worried' },
    at_win: { motion: 'happy', pose: 'desk', mood: 'joy' },
    at_win3: { motion: 'still', pose: 'desk', mood: 'cry' },
  },
});

export default propBoxScene({
  id: 29594,
  name: '奶奶的鬼打墙',
  title: '拖住老师，让孙女写完作业',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -100], width: 740 },
  bubbles: {
    talk1: { at: [170, 75], tail: 'right', voice: 'woman' },
    talk2: { at: [-230, 45], voice: 'oldWoman' },
    talk3: { at: [-85, 250], voice: 'girl' },
  },
  lines: {
    start: ['talk3', '奶奶，老师来家访，我一个字没写'],
    start2: ['talk2', '你写你的，奶奶让她爬会儿楼'],
    lose: ['talk1', '咦，三楼到了，有人在家吗'],
    back_1: ['talk1', '刚才不是二楼吗，咋还是二楼'],
    back_2: ['talk1', '二楼，我数学是白教了'],
    back_3: ['talk1', '喝完更有劲了，可还是二楼'],
    back_4: ['talk1', '这只猫，我见过八回了'],
    back_5: ['talk1', '电梯也停二楼，它也累了'],
    back_6: ['talk1', '不黑了，二楼，你好'],
    back_7: ['talk1', '我鞋在这儿，那我是从哪上来的'],
    back_8: ['talk1', '下楼也到二楼，这楼有个性'],
    back_9: ['talk1', '我问我自己住几楼，我说二楼'],
    back_10: ['talk1', '腿都细了，就是没到三楼'],
    win: ['talk3', '写完了，奶奶收了神通吧'],
    win2: ['talk1', '可算到了，我就来说一声'],
    win3: ['talk1', '这次作业，不用写了'],
  },
  vain: {
    area_nv: ['talk3', '我没空，还差八道题'],
    area_nai: ['talk2', '奶奶有法术，不用这个'],
    else: ['talk2', '这个拖不住她'],
  },
  steps: [
    { id: 1, tips: '点击门牌', says: ['talk2', '门牌一转，三楼变二楼'] },
    { id: 2, tips: '拖动小石子到楼梯', says: ['talk1', '台阶咋越走越多，还长出来一级'] },
    { id: 3, tips: '拖动热茶给老师', says: ['talk1', '谢谢阿姨，喝完我接着爬'] },
    { id: 4, tips: '拖动猫到楼梯', says: ['talk1', '小猫，你也去三楼吗'] },
    { id: 5, tips: '双击电梯', says: ['talk1', '坐电梯快，三楼，走'] },
    { id: 6, tips: '点击开关关灯', says: ['talk1', '灯坏了，我摸着墙上'] },
    { id: 7, tips: '拖动球鞋给老师', says: ['talk1', '这不是我的鞋吗，我穿的是啥'] },
    { id: 8, tips: '拖动箭头到楼梯', says: ['talk1', '哦，原来三楼要往下走'] },
    { id: 9, tips: '拖动镜子到楼梯', says: ['talk1', '老师好，您也来家访'] },
    { id: 10, tips: '长按奶奶，让她念咒', says: ['talk2', '转呀转，转到她爱上运动'] },
    { id: 11, trap: true, errorTips: '您已游戏失败，不能拖动符纸到楼梯', says: ['talk2', '坏了，我把自己的法术破了'] },
  ],
  game: {
    hallway: picture(backdrop('hallway')),
    stairs: picture('stairs', { stands: [215, -400], size: 330 }),
    area_stairs: area([330, 420], { at: [205, -230] }),
    upstairs: window(
      [250, 220],
      {
        bedroom: picture(backdrop('room'), { scale: 0.4, at: [0, 40] }),
        nvSk: figure(girl, { at: [0, -110], scale: 0.62 }),
        desk: picture('table', { stands: [0, -160], size: [230, 110] }),
      },
      { at: [-190, 265] },
    ),
    area_nv: area([200, 180], { at: [-190, 265] }),
    plate: picture('plate', { at: [40, 235], size: 130 }),
    before_win2: words('2楼', { letters: 50, color: '#5a3e8a' }, { at: [40, 235] }),
    after_win2: words('3楼', { letters: 50, color: '#d8323f' }, { at: [40, 235], hidden }),
    clickBox_1: touched([150, 130], { at: [40, 235] }),
    doubleBox_5: touched('lift', { stands: [0, -330], size: 150 }),
    clickBox_6: touched('lightSwitch', { at: [115, 90], size: 74 }),
    naiSk: figure(grandmother, { at: [-235, -430], scale: 0.95 }),
    longBox_10: touched([170, 420], { at: [-235, -220] }),
    area_nai: area([170, 420], { at: [-235, -220] }),
    mainRole: figure(teacher, { at: [170, -440], scale: 0.9 }),
    area_role: area([210, 420], { at: [170, -240] }),
    list: onShelf({
      propBox_2: ['stone', '小石子'],
      propBox_3: ['icon:teacup-without-handle', '热茶'],
      propBox_4: ['icon:cat', '猫'],
      propBox_7: ['icon:running-shoe', '球鞋'],
      propBox_8: ['icon:down-arrow', '箭头'],
      propBox_9: ['mirror', '镜子'],
      propBox_11: ['talisman', '符纸'],
    }),
  },
});
