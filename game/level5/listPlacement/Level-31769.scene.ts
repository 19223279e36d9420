// The immortals lost their treasures at last night's party, and nobody knows the thief: he bites without teeth and runs on four legs. What people use down here does the same, and has a battery.
// What a treasure looked like is not what it was for: the staff lived in an ear, the gourd swallowed whoever was called.
// The last one to complain is the thief: what he cries for was never his. It is in the box behind him, and he isn't done yet.

import { dot, line } from '../../../art/draw.ts';
import { animal, COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import { type Art, backdrop, component, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { listPlacementScene, missed } from './listPlacement.scene.ts';
import { chargingCable } from './things.scene.ts';

const happy = {
  animation2: { motion: 'nod', mood: 'shocked' },
  animation3: { motion: 'happy', mood: 'joy' },
} as const;

/** One for each ear. */
const earbuds = drawing(() =>
  [-44, 44]
    .map(x => line(`${x},0 ${x * 0.8},72`, '#6db7f2', 24) + dot(x, 0, 34, '#6db7f2') + dot(x * 1.4, -6, 19, '#3f78e0'))
    .join(''),
);

const earbud = drawing(() => line('0,0 6,66', '#6db7f2', 24) + dot(0, 0, 34, '#6db7f2') + dot(-18, -6, 19, '#3f78e0'));

const monkey = animal('monkey', {
  mood: 'worried',
  slots: {
    crown: { icon: 'crown', at: 'head' },
    new_1_left: { icon: earbud, at: 'face', size: 44, dx: -62, dy: 6, flip: true, hidden: true },
    new_1_right: { icon: earbud, at: 'face', size: 44, dx: 62, dy: 6, hidden: true },
  },
  acts: happy,
});
const fireBoy = person('boy', {
  hair: 'buns',
  hairColor: 'black',
  color: 'red',
  shoes: 'none',
  mood: 'cry',
  slots: {
    new_3_left: { icon: 'roller-skate', at: 'feet', size: 84, dx: -30, dy: 10, hidden: true },
    new_3_right: { icon: 'roller-skate', at: 'feet', size: 84, dx: 34, dy: 10, hidden: true },
    new_4_back: { icon: drawProp('hulaHoop', { part: 'back' }), at: 'behind', size: 210, dy: 22, hidden: true },
    new_4: { icon: 'draw:hulaHoop', at: 'chest', size: 210, dy: 66, z: 96, hidden: true },
  },
  acts: happy,
});
const general = person('scholar', {
  wears: 'robe',
  color: 'navy',
  mood: 'angry',
  slots: { new_5: { icon: 'draw:selfieStick', at: 'handRight', size: 170, hidden: true } },
  acts: happy,
});
const alchemist = person('oldMan', {
  hair: 'topknot',
  hairColor: 'white',
  wears: 'scholar',
  color: 'teal',
  mood: 'sad',
  slots: {
    beard: { look: 'longBeard' },
  },
  acts: happy,
});
const matchmaker = person('oldMan', {
  hair: 'short',
  hairColor: 'white',
  wears: 'robe',
  color: 'red',
  mood: 'worried',
  slots: {
    beard: { look: 'longBeard' },
    new_10: { icon: 'mobile-phone', at: 'handRight', hidden: true },
  },
  acts: happy,
});
const finder = person('baby', {
  mood: 'happy',
  slots: {
    pacifier: { look: 'pacifier' },
    new_11: { icon: 'baby-bottle', at: 'handRight', size: 100, hidden: true },
    new_12: { icon: 'teddy-bear', at: 'handLeft', size: 130, hidden: true },
    after_gone: { icon: earbuds, at: 'handRight', size: 110, hidden: true },
  },
  acts: { animation2: { motion: 'nod', mood: 'joy' }, animation3: { motion: 'sleep', mood: 'asleep', pose: 'floor' } },
});

/** Whoever was here sucks it. */
const DUMMY = drawProp('pacifier', { color: 'sky' });

/** Nothing of a place is seen on the page beside it. */
const page = (place: Art) => window([750, COVERED.height], { place: picture(place) });
const HERE = [-130, -310] as const;
const FIRST = [75, 70] as const;
const SECOND = [212, -45] as const;
const beats = component('NodeAnimation', { motion: 'beat', size: 4, seconds: 1.6 });

export default listPlacementScene({
  id: 31769,
  name: '谁丢了法宝',
  title: '给神仙补法宝',
  closes: 'keep',
  levelType: '动脑',
  view: {
    at: [0, -10],
    width: 680,
    of: {
      sky: picture(backdrop('heaven')),
      owner: figure(monkey, { at: HERE, scale: 1.15 }),
      staff: missed('magicStaff', { at: FIRST }),
      cloud: missed(drawProp('cloud', { color: 'gold' }), { at: SECOND }),
    },
  },
  bubbles: {
    monkey: { at: [-120, 160], who: 'ren1', voice: 'man', mood: 'angry' },
    child: { at: [-120, 145], who: ['ren2', 'ren6'] },
    man: { at: [-120, 205], who: 'ren3' },
    old: { at: [-120, 200], who: ['ren4', 'ren5'] },
    king: { at: [95, 130], who: 'guest', tail: 'right', voice: 'man' },
  },
  lines: {
    meet_1: ['monkey', '耳朵里空了，贼还咬我一口，没牙印'],
    meet_2: ['child', '我看见他了，四条腿跑的'],
    meet_3: ['man', '眼丢了一只，墙外看不着，狗跟贼跑了'],
    meet_4: ['old', '炉子葫芦全没了，地上一摊水，热的'],
    meet_5: ['old', '红线没了，胡子也让他揪走一把'],
    meet_6: ['child', '葫芦不出奶，狗也不让抱，呜呜'],
    no_1: ['monkey', '这个耳朵塞不下，翻跟头也不行'],
    for_1_5: ['monkey', '我那根平时在耳朵里，这个戳穿头'],
    no_1_4: ['monkey', '又是圈，上回戴上就摘不下来'],
    no_1_3: ['monkey', '俺是翻跟头的，不是滑跟头的'],
    no_2_2: ['child', '我才三千岁，没到骑车的岁数'],
    no_2: ['child', '踩不了，也套不上，我不要'],
    no_3: ['man', '少只眼我也看得出，这不是我的'],
    no_3_8: ['man', '叫得挺响，可见了贼它不吭声'],
    no_3_10: ['man', '它也有眼，可我胳膊就这么长'],
    no_3_12: ['man', '这个看门，贼来了它要抱抱'],
    no_4: ['old', '这个炼不了丹，也收不了妖怪'],
    no_4_10: ['old', '喊一声，妖怪答应了，人没进来'],
    for_7_11: ['old', '样子是像葫芦，可它只收奶'],
    for_8_11: ['old', '像是像，妖怪进去就喝饱了'],
    no_5: ['old', '拿这个牵线，两家要打起来'],
    no_6: ['child', '不要这个，不好吃，也不好抱'],
    back: ['king', '没牙，四条腿，原来是你'],
    keep: ['king', '你没牙，我这副有蓝牙'],
    gone: ['king', '咦，我蓝牙呢'],
  },
  vain: { box: ['child', '箱子里没东西，你别看'] },
  gifts: [
    {
      id: 1,
      page: 1,
      name: '耳机',
      icon: earbuds,
      tips: '拖动耳机给猴子',
      says: ['monkey', '棍子只会捅耳朵，这个会唱歌'],
    },
    {
      id: 2,
      page: 1,
      name: '电动车',
      icon: 'icon:motor-scooter',
      tips: '拖动电动车给猴子',
      says: ['monkey', '一个跟头十万八千里，这个得充电'],
    },
    {
      id: 3,
      page: 2,
      name: '轮滑鞋',
      icon: 'icon:roller-skate',
      tips: '拖动轮滑鞋给光脚小孩',
      says: ['child', '终于不烧裤腿了'],
    },
    {
      id: 4,
      page: 2,
      name: '呼啦圈',
      icon: 'hulaHoop',
      tips: '拖动呼啦圈给光脚小孩',
      says: ['child', '套不住妖怪，套得住小肚子'],
    },
    {
      id: 5,
      page: 3,
      name: '自拍杆',
      icon: 'selfieStick',
      tips: '拖动自拍杆给蓝袍将军',
      says: ['man', '这只眼能伸出去，看见自己后脑勺'],
    },
    {
      id: 6,
      page: 3,
      name: '监控',
      icon: 'cctv',
      tips: '拖动监控给蓝袍将军',
      says: ['man', '整夜不睡，也不追猫，好狗'],
    },
    {
      id: 7,
      page: 4,
      name: '微波炉',
      icon: 'microwave',
      tips: '拖动微波炉给炼丹老头',
      says: ['old', '七七四十九天，改成叮一声'],
    },
    {
      id: 8,
      page: 4,
      name: '吸尘器',
      icon: 'vacuum',
      tips: '拖动吸尘器给炼丹老头',
      says: ['old', '不用喊名字了，不答应也收'],
    },
    {
      id: 9,
      page: 5,
      name: '充电线',
      icon: chargingCable('#e8324a'),
      tips: '拖动充电线给红袍老头',
      says: ['old', '换了这根线，一见面就来电'],
    },
    {
      id: 10,
      page: 5,
      name: '手机',
      icon: 'icon:mobile-phone',
      tips: '拖动手机给红袍老头',
      says: ['old', '不用翻本子了，让他们自己聊'],
    },
    {
      id: 11,
      page: 6,
      name: '奶瓶',
      icon: 'icon:baby-bottle',
      tips: '拖动奶瓶给宝宝',
      says: ['child', '这个比仙丹好喝'],
    },
    {
      id: 12,
      page: 6,
      name: '小熊',
      icon: 'icon:teddy-bear',
      tips: '拖动小熊给宝宝',
      says: ['child', '有熊抱，箱子就不看了'],
    },
  ],
  pages: {
    page1: {
      heaven: page(backdrop('heaven')),
      ren1: figure(monkey, { at: HERE, scale: 1.15 }),
      raw_1: missed('magicStaff', { at: FIRST }),
      raw_2: missed(drawProp('cloud', { color: 'gold' }), { at: SECOND }),
      new_2: picture('icon:motor-scooter', { stands: [130, -330], size: 250, has: [beats] }),
    },
    page2: {
      village: page(backdrop('ancientStreet')),
      ren2: figure(fireBoy, { at: HERE }),
      raw_3: missed('fireWheel', { at: FIRST }),
      raw_4: missed(drawProp('hulaHoop', { color: 'gold' }), { at: SECOND }),
    },
    page3: {
      palace: page(backdrop('palace')),
      ren3: figure(general, { at: HERE, scale: 0.87 }),
      raw_5: missed('icon:eye', { at: FIRST }),
      raw_6: missed('dog', { at: SECOND }),
      new_6: picture('cctv', { stands: [150, -330], size: 170, has: [beats] }),
    },
    page4: {
      cave: page(backdrop('cave')),
      wet: picture('puddle', { at: [-285, -312], size: 150 }),
      clue4: picture(DUMMY, { at: [-290, -300], size: 60, angle: -30 }),
      ren4: figure(alchemist, { at: HERE }),
      raw_7: missed('cauldron', { at: FIRST }),
      raw_8: missed('gourd', { at: SECOND }),
      new_7: picture(drawProp('microwave', { on: 1 }), { stands: [235, -330], size: 210, has: [beats] }),
      new_8: picture('vacuum', { stands: [45, -340], size: 180, has: [beats] }),
    },
    page5: {
      wedding: page(backdrop('weddingRoom')),
      clue5: picture(DUMMY, { at: [295, -300], size: 60, angle: 10 }),
      tuft: picture(drawProp('strands', { color: '#f2eef8' }), { at: [-292, -318], size: 54, angle: 80 }),
      ren5: figure(matchmaker, { at: HERE }),
      raw_9: missed(drawProp('wool', { color: 'red' }), { at: FIRST }),
      raw_10: missed('icon:orange-book', { at: SECOND }),
      new_9: picture(chargingCable('#e8324a'), { at: [130, -270], size: 230 }),
    },
    page6: {
      bedroom: page(backdrop('heaven', 'evening')),
      ren6: figure(finder, { at: HERE, scale: 1.2 }),
      treasures: group(
        {
          cauldron: picture('cauldron', { stands: [285, -235], size: 170 }),
          dog: picture('dog', { stands: [195, -235], size: 120 }),
          gourd: picture('gourd', { stands: [330, -330], size: 90 }),
          staff: picture('magicStaff', { stands: [285, -325], size: 140 }),
          wheel: picture('fireWheel', { stands: [200, -335], size: 100 }),
          ring: picture(drawProp('hulaHoop', { color: 'gold' }), { stands: [250, -340], size: 120 }),
        },
        { hidden: true },
      ),
      box: picture('carton', { stands: [240, -330], size: 190 }),
      raw_11: missed('gourd', { at: [60, -20] }),
      raw_12: missed('dog', { at: SECOND }),
      guest: figure(
        animal('monkey', {
          mood: 'happy',
          slots: {
            crown: { icon: 'crown', at: 'head' },
            before_gone: { icon: earbuds, at: 'handRight', size: 110 },
          },
          acts: { at_gone: { motion: 'still', mood: 'shocked' } },
        }),
        { at: [480, -315], hidden: true },
      ),
    },
  },
});
