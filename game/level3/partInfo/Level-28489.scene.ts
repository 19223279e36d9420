// A girl among zombies, and a rope ladder that ends too high. She gets
// up there on whatever lies about, and learns what they wanted of her.

import { drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  figure,
  fullLength,
  group,
  picture,
  shadowless,
  window,
} from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const FLOOR = -655;
const STREET = -420;

const girl = person('girl', {
  mood: 'scared',
  acts: { walks: 'climb', falls: { motion: 'float', mood: 'cry' } },
});
const zombie = person('zombie', {
  mood: 'happy',
  slots: { guaizhang: { icon: 'crutch', at: 'handLeft', size: 190 }, phone: { icon: 'mobile-phone', size: 84 } },
  acts: { calls: 'wave' },
});
const other = person('zombie', { mood: 'hungry', hair: 'none', acts: { spins: { motion: 'shake', mood: 'dizzy' } } });
const flat = fullLength(person('zombie', { mood: 'dizzy', hair: 'none' }));
const hangs = component('NodeAnimation', { size: 8, seconds: 2.4 });
const stone = (what: Parameters<typeof picture>[0], size = 130, angle = 0) => picture(what, { size, angle });

export default partInfoScene({
  id: 28489,
  name: '直升机够不着',
  title: '垫十样东西，爬上直升机',
  closes: 'back',
  levelType: '动脑',
  view: { at: [0, 205], width: 620 },
  bubbles: {
    talk1: { at: [0, 0], who: 'mainSk' },
    talk2: { at: [-265, -125], who: 'zombie1Sk', voice: 'ghost' },
    talk3: { at: [65, 235], who: 'aboard' },
  },
  lines: {
    helps: ['talk1', '救命呀，梯子够不着', 1.5],
    gun: ['talk1', '水枪没子弹，只能滋人'],
    umbrella: ['talk1', '撑开的伞站不了人'],
    '13': ['talk3', '终于得救了', 1.5],
    phone: ['talk2', '小妹妹，你手机掉了'],
    back: ['talk3', '师傅，能掉个头吗'],
  },
  vain: {
    gunBox: 'gun',
    umbrellaBox: 'umbrella',
    mainSk: { else: 'helps' },
    ladder: { brought: ['talk1', '别接梯子，垫我脚下'] },
    zombie1Sk: { gunBox: ['talk2', '我刚洗过澡，滋他去'], else: ['talk2', '别跑呀，我找你有正事'] },
    zombie2Node: { gunBox: ['talk1', '飞行员说，先拿火腿再借枪'], brought: ['talk2', '他只是来凑热闹的'] },
  },
  steps: [
    { id: 1, tips: '拖动游泳圈到直升机下面', says: ['talk1', '游泳圈，今天改练爬高'] },
    { id: 2, tips: '拖动扫把到直升机下面', says: ['talk1', '骑上去没反应，那就踩吧'] },
    { id: 3, tips: '拖动僵尸的拐杖到直升机下面', says: ['talk1', '谢谢大爷，您先扶着墙'] },
    { id: 4, tips: '拖动水管到直升机下面', says: ['talk1', '水管有点滚，站稳站稳'] },
    { id: 5, tips: '拖动直升机上的火腿到直升机下面', says: ['talk1', '火腿垫脚，越站越饿'] },
    { id: 6, tips: '拖动被子到直升机下面', says: ['talk1', '铺床被子，摔了也不疼'] },
    { id: 7, tips: '下滑雨伞，|拖动雨伞到直升机下面', says: ['talk1', '伞收起来，才撑得住我'] },
    { id: 8, tips: '拖动云到直升机下面', says: ['talk1', '云软绵绵的，先别往下看'] },
    { id: 9, tips: '拖动花盆到直升机下面', says: ['talk1', '花盆结实，花请忍一下'] },
    { id: 10, tips: '拖动直升机上的水枪给右边的僵尸，|拖动僵尸到直升机下面', says: ['talk1', '他躺平了，还托我一把'] },
    {
      id: 11,
      says: ['talk1', '谁垫的打火机，脚底好烫'],
      errorTips: '您已经操作失误，不能把打火机给女孩',
    },
  ],
  game: {
    street: picture(backdrop('street', 'evening')),
    ladder: picture('ladder', { at: [-10, 165], size: [56, 130], has: [hangs] }),
    helicopter: picture('icon:helicopter', { at: [0, 290], size: 270, has: [hangs] }),
    /** At its door. */
    aboard: window(
      [56, 54],
      {
        sky: picture(backdrop('seaside'), { at: [0, -400] }),
        she: figure(person('girl', { mood: 'joy' }), { at: [0, -86], scale: 0.3 }),
      },
      { at: [2, 284], hidden: true, has: [hangs] },
    ),
    gunInside: picture('icon:water-pistol', { at: [-95, 200], size: 66 }),
    ham: picture('sausage', { at: [66, 200], size: 84 }),
    zombie1Sk: figure(zombie, { at: [-265, STREET], scale: 0.56 }),
    zombie2Node: figure(other, { at: [270, STREET], scale: 0.56 }),
    squirt: group(
      {
        gun: picture(shadowless('icon:water-pistol'), { at: [130, -215], size: 90, scale: [-1, 1] }),
        drops: picture('drops', { at: [215, -190], size: 90 }),
      },
      { hidden: true },
    ),
    itemRoot: results({
      1: stone('icon:ring-buoy', 120),
      2: stone('icon:broom', 110, 45),
      3: stone('icon:crutch', 140, 45),
      4: stone('pipe'),
      5: stone('sausage'),
      6: stone('quilt', 150),
      7: stone('icon:closed-umbrella', 110, 45),
      8: stone('cloud', 150),
      9: stone('plant', 100),
      10: stone(flat, 100, 90),
      11: stone(drawProp('lighter', { on: 1 }), 84, -60),
    }),
    mainSk: figure(girl, { at: [0, -600], scale: 0.44 }),
    mainNode: area([260, 640], { at: [0, -320] }),
    downRef: area([10, 10], { at: [0, -600] }),
  },
  boxes: {
    gunBox: carried(undefined, { at: [-95, 200], size: [100, 80] }),
    foodBox: carried(undefined, { at: [66, 200], size: [110, 80] }),
    cloudBox: carried('cloud', { at: [-240, 190], size: 160 }),
    umbrella2Box: carried('icon:closed-umbrella', { at: [275, 40], size: 100, hidden: true }),
    umbrellaBox: touched('icon:umbrella', { at: [275, 40], size: 120 }),
    walkingStickBox: carried(undefined, { at: [-335, -290], size: [80, 150] }),
    zombie2Box: carried(flat, { at: [215, -376], size: 100, reach: [90, 200], angle: 90, hidden: true }),
    swimRingBox: carried('icon:ring-buoy', { stands: [-310, FLOOR], size: 96 }),
    broomBox: carried('icon:broom', { stands: [-195, FLOOR], size: 90 }),
    pipeBox: carried('pipe', { stands: [-195, -545], size: 100, reach: [100, 80] }),
    clothBox: carried('quilt', { stands: [190, FLOOR], size: 120 }),
    plantBox: carried('plant', { stands: [310, FLOOR], size: 96 }),
    strawBox: carried(drawProp('lighter', { on: 1 }), { stands: [195, -560], size: 70 }),
  },
});
