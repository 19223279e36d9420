// He slips out to fish at four in the morning, past everybody in four rooms. His
// wife has been in the car for half an hour; what lies in her bed is a pillow, too.

import { line, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, stepChoiceScene, touched } from './stepChoice.scene.ts';

/**
 * Lets a picture say hidden in shorthand, so the name of this constant is also the name of the
 * option. Renaming it would change the option wherever the shorthand is used. Pictures named
 * after_ with a step id start with it, and their before_ counterparts go without.
 */
const hidden = true;
/**
 * The doors of all four rooms stand here, open or closed. Other things are placed around it by
 * hand: the puddle at x 270, the plank that bridges it at 285, and the fridge of scene3 at 215,
 * where it blocks the way. After step 31 the fridge is drawn at 440 instead, 225 further right,
 * which clears the door. A new x here has to be carried over to those.
 */
const DOOR = { stands: [285, -228], scale: 0.9 } as const;
/**
 * A single description is used as kai1, kai2 and kai3, so an edit reaches three rooms at once. The
 * garage has none, because its door is chopped up rather than opened. There a dark rectangle,
 * kong, lies at nearly the same x and stands for the opening.
 */
const openDoor = picture(drawProp('door', { open: 1 }), { ...DOOR, hidden });
/**
 * Shared by the sleep signs of the first three rooms, so that they float in the same way.
 */
const snores = component('NodeAnimation', { motion: 'float' });
/**
 * Only the place differs from room to room, so it is the one argument. Each sign is set by hand
 * near the head of a sleeper and does not follow the bed or the figure when those are moved.
 */
const zzz = (at: readonly [number, number]) => picture('zzz', { at, size: 80, has: [snores] });

/** It hangs from the ceiling. */
const cable = (long: number) =>
  drawing(
    () => line(`10,0 10,${long}`, '#2e2a3a', 9),
    () => ({ x: 0, y: 0, width: 20, height: long }),
  );
/**
 * Offsets from the middle of the yazi group, not places in the room. The group sits at [225,
 * -430], so the third duck, [60, 25], ends up at [285, -405] under the key ya2. The player touches
 * the group as a whole, so ducks can be added here without new entries in vain. They lie in front
 * of the door, and the wire is the way over them: its cable hangs from y 900 and ends at 900 - 580
 * = 320, or at 900 - 850 = 50 once step 23 has pulled it down.
 */
const DUCKS = [
  [-70, 10],
  [-5, -35],
  [60, 25],
  [118, -25],
] as const;

/**
 * He appears three times from this one description: as nan in the rooms, as nan2 out in the street
 * and as nan3 on the losing page, where he starts with jing. The slot names carry step ids. The
 * coat is worn until step 32 gives it away, and the rod comes into his hand with step 44, the same
 * step whose before_44 picture shows it hanging in the garage. The acts zhua and dian share the
 * hanging pose and differ in motion and mood: one happy, the other shaking and dizzy.
 */
const angler = person('man', {
  color: 'green',
  mood: 'worried',
  slots: {
    hat: { look: 'strawHat' },
    before_32: { wear: 'trenchCoat', color: 'brown' },
    after_44: { icon: 'draw:fishingRod', at: 'handRight', size: 210, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    zou: { motion: 'sneak', mood: 'worried' },
    jing: { motion: 'scared', mood: 'shocked' },
    zhua: { motion: 'dangle', mood: 'happy', pose: 'hang' },
    dian: { motion: 'shake', mood: 'dizzy', pose: 'hang' },
  },
});
/**
 * She is seen only in the street, in the hidden waimian group, where nv_talk speaks for her. Her
 * rod is in her hand from the start and depends on no step, which fits the rack in scene4: the
 * hook under her label is empty before he gets there.
 */
const wife = person('woman', {
  color: 'orange',
  mood: 'smug',
  slots: { hat: { look: 'strawHat' }, gan: { icon: 'draw:fishingRod', at: 'handRight', size: 210 } },
  acts: { animation: { motion: 'idle', mood: 'smug' } },
});

/**
 * A step either takes a thing onto a place or is a gesture by one thing, and the tens digit of its
 * id is the room. With after, a step waits for another: 42 for 41, since the bone lies behind the
 * cupboard door, and 44 for 43. Step 33 is a trap, not a task, and ends on step 32 retires it once
 * she has the coat. That coat, waitao, has no picture of its own. It is an area of 130 by 170 laid
 * over nan, who wears the visible coat in his before_32 slot, so the two must stay aligned.
 */
export default stepChoiceScene({
  id: 29097,
  name: '溜出四个房间',
  title: '四点去钓鱼，溜出四个房间',
  levelType: '动脑',
  view: { at: [0, -130], width: 740 },
  ready: '溜',
  sounds: { shock: { sound: 'electric' } },
  bubbles: {
    nan_talk: { at: [40, 60], who: ['nan3', 'nan'] },
    ying_talk: { at: [-210, -50] },
    zhangmu_talk: { at: [-230, 60] },
    gou_talk: { at: [-210, -150], voice: 'monster' },
    nv_talk: { at: [130, 60], who: 'laopo', tail: 'right' },
    nan2_talk: { at: [-210, 60] },
  },
  lines: {
    '10001': ['nan_talk', '凌晨四点，鱼起了，老婆没起'],
    '10001_2': ['nan_talk', '门嗓子干，一动就喊，空被窝也告状'],
    start2: ['nan_talk', '儿子房间，一地会叫的鸭子'],
    start2_2: ['nan_talk', '一只鸭子都不能踩，我又不会飞'],
    start3: ['nan_talk', '冰箱挡路，丈母娘在打呼噜'],
    start3_2: ['nan_talk', '她一冷就醒，可别冻着她'],
    start4: ['nan_talk', '最后一关，钥匙在老婆枕头下'],
    start4_2: ['nan_talk', '门前还有一摊水，狗也盯着'],
    caught1: ['nan_talk', '吱呀，这门比我还爱说话'],
    caught2: ['nan_talk', '嘎，一脚踩了三只'],
    shocked: ['nan_talk', '电、电、电没关'],
    crying: ['ying_talk', '哇'],
    caught3: ['zhangmu_talk', '谁呀，去哪，带点葱回来'],
    caught4: ['gou_talk', '汪汪汪汪'],
    gap12: ['nan_talk', '空被窝告状了，她摸了个空'],
    gap31: ['nan_talk', '咚，我一头撞上冰箱'],
    gap43: ['nan_talk', '哐，我忘了门还锁着'],
    gap44: ['nan_talk', '啪嗒，鞋湿了，一步一响'],
    '10003': ['nan_talk', '我，我起来喝口水'],
    '10002': ['nv_talk', '怎么才来，我等半个钟头了'],
    win2: ['nan2_talk', '那床上睡着的是谁'],
    win3: ['nv_talk', '枕头，跟你学的'],
  },
  vain: {
    lao: ['nan_talk', '睡得真沉，一动不动'],
    yazi: ['nan_talk', '别碰，它会嘎'],
    naozhong: ['nan_talk', '它一响，全家陪我钓鱼'],
    before_21: { lingdang: ['nan_talk', '一摇准醒，嘴还空着呢'] },
    lingdang: ['nan_talk', '一摇准醒，奶嘴也堵不住'],
    before_32: { zhangmu: ['nan_talk', '穿得这么少，别冻醒了'] },
    jia: ['nan_talk', '老婆那根呢，卖了吧，嘿嘿'],
    bing: ['nan_talk', '冰棍留着，路上当早饭'],
  },
  steps: [
    { id: 11, takes: 'you', onto: 'men1', tips: '拖动油瓶到门', says: ['nan_talk', '门喝了油，嘴就滑了'] },
    {
      id: 12,
      takes: 'zhentou',
      onto: 'beizi1',
      tips: '拖动枕头到我的被窝',
      says: ['nan_talk', '枕头兄弟，你替我打呼'],
    },
    { id: 21, takes: 'naizui', onto: 'lan', tips: '拖动奶嘴给宝宝', says: ['nan_talk', '堵上了，他在梦里干杯'] },
    { id: 22, by: 'hold', of: 'zha', tips: '长按电闸', says: ['nan_talk', '闸拉下来了，没电了才能碰'] },
    { id: 23, by: 'down', of: 'xian1', tips: '下滑电线', says: ['nan_talk', '广播体操没白做'] },
    { id: 31, by: 'right', of: 'bx1', tips: '右滑冰箱', says: ['nan_talk', '减肥，从推冰箱开始'] },
    {
      id: 32,
      takes: 'waitao',
      onto: 'zhangmu',
      ends: 33,
      tips: '拖动我的外套给丈母娘',
      says: ['nan_talk', '我冷点没事，她醒了就有事'],
    },
    {
      id: 33,
      takes: 'bing',
      onto: 'zhangmu',
      trap: '您已游戏失败，不能拖动冰棍给丈母娘',
      says: ['zhangmu_talk', '哪个往我脖子里塞冰棍'],
    },
    { id: 41, by: 'down', of: 'men_gui', tips: '下滑吊柜门', says: ['nan_talk', '狗的零食藏得比我的好'] },
    {
      id: 42,
      takes: 'new_41',
      onto: 'gou',
      after: 41,
      tips: '拖动骨头给狗',
      says: ['nan_talk', '拿着，你什么都没看见'],
    },
    {
      id: 43,
      takes: 'futou',
      onto: 'men4',
      tips: '拖动斧头到门',
      says: ['nan_talk', '劈了三下，全楼没人醒，怪了'],
    },
    {
      id: 44,
      takes: 'new_43',
      onto: 'shui',
      after: 43,
      tips: '拖动木板到门口的水',
      says: ['nan_talk', '门当桥使，鞋还是干的'],
    },
  ],
  scenes: {
    scene1: {
      room: picture(backdrop('room', 'night')),
      men1: touched('door', DOOR, {
        after_11: picture(drawProp('drops', { color: '#ffd54a' }), { at: [-60, 30], size: 70, hidden }),
      }),
      kai1: openDoor,
      chuang: picture('bed', { stands: [-200, -260], size: 330 }),
      lao: touched('wig', { at: [-262, -100], size: 104 }),
      after_12: picture('pillow', { at: [-170, -140], size: 90, hidden }),
      beizi1: picture('quilt', { at: [-200, -215], size: 200 }),
      z1: zzz([-225, 0]),
      you: carried('oilBottle', { at: [-290, -440], size: 64, reach: [90, 120] }),
      zhentou: carried('pillow', { at: [-150, -440], size: 110 }),
      naozhong: carried('icon:alarm-clock', { at: [220, -440], size: 96 }),
    },
    scene2: {
      room2: picture(backdrop('room', 'night'), { tint: '#ffe6f2' }),
      men2: picture('door', DOOR),
      kai2: openDoor,
      lan: picture(drawProp('bed', { single: 1 }), { stands: [-210, -290], size: 250 }),
      ying: figure(
        person('baby', { mood: 'asleep', acts: { animation: 'sleep', xing: { motion: 'cry', mood: 'cry' } } }),
        { at: [-210, -215], scale: 0.8 },
      ),
      after_21: picture('pacifier', { at: [-210, -102], size: 58, hidden }),
      z2: zzz([-140, -30]),
      after_22: picture('lightSwitch', { at: [-110, 120], size: 84, hidden }),
      zha: touched(drawProp('lightSwitch', { on: 1 }), { at: [-110, 120], size: 84 }),
      before_23: picture(cable(580), { at: [150, 900], anchor: [0.5, 1] }),
      xian1: touched('wire', { at: [150, 280], size: 110 }),
      after_23: picture(cable(850), { at: [150, 900], anchor: [0.5, 1], hidden }),
      before_22: picture('lightning', {
        at: [205, 300],
        size: 90,
        has: [component('NodeAnimation', { motion: 'beat' })],
      }),
      yazi: group(
        Object.fromEntries(
          DUCKS.map(([x, y], i) => [`ya${i}`, picture('rubberDuck', { at: [x, y], size: 74 })] as const),
        ),
        { at: [225, -430], size: [270, 130] },
      ),
      naizui: carried('pacifier', { at: [-180, -440], size: 100 }),
      lingdang: carried('icon:bell', { at: [-300, -440], size: 92 }),
    },
    scene3: {
      room3: picture(backdrop('room', 'night'), { tint: '#fff0d0' }),
      men3: picture('door', DOOR),
      kai3: openDoor,
      shafa: picture('sofa', { stands: [-210, -270], size: 300 }),
      zhangmu: figure(
        person('oldWoman', {
          pose: 'sit',
          mood: 'asleep',
          slots: {
            after_32: { wear: 'coat', color: 'brown', hidden },
            saoba: { icon: 'broom', at: 'handRight', size: 260, turn: -90, hidden },
          },
          acts: {
            animation: 'sleep',
            xing: { motion: 'idle', mood: 'angry' },
            da: { motion: 'attack', pose: 'stand', mood: 'angry', shows: ['saoba'] },
          },
        }),
        {
          at: [-230, -300],
          scale: 0.7,
        },
      ),
      z3: zzz([-150, 10]),
      bx1: touched('fridge', { stands: [215, -330], size: 190 }),
      after_31: picture('fridge', { stands: [440, -330], size: 190, hidden }),
      bing: carried('popsicle', { at: [-290, -450], size: 100 }),
      waitao: carried(undefined, {
        at: [40, -235],
        size: [130, 170],
      }),
    },
    scene4: {
      room4: picture(backdrop('garage', 'night')),
      kong: picture(
        drawing(
          () => rect(0, 0, 170, 330, '#1c1426'),
          () => ({ x: 0, y: 0, width: 170, height: 330 }),
        ),
        { at: [290, -65] },
      ),
      shui: picture('puddle', { at: [270, -255], size: 190 }),
      men4: picture('door', DOOR),
      pi: picture('icon:axe', {
        at: [250, -40],
        size: 130,
        hidden,
        has: [component('NodeAnimation', { motion: 'swing' })],
      }),
      after_44: picture('plank', { at: [285, -245], size: 200, hidden }),
      gui: picture(
        drawing(
          () => rect(0, 0, 200, 120, '#7a5238', 8) + rect(10, 10, 180, 100, '#4a3024', 4),
          () => ({ x: 0, y: 0, width: 200, height: 120 }),
        ),
        { at: [-60, 170] },
      ),
      // Two rods hang here, and hers is gone already.
      jia: picture(
        ground('#8d6a50').art!,
        { at: [-255, 190], size: [170, 150] },
        {
          ta: words('我的', { letters: 24, color: '#ffffff' }, { at: [-42, -54] }),
          laopo: words('老婆的', { letters: 24, color: '#ffffff' }, { at: [40, -54] }),
          gouzi: picture('icon:hook', { at: [40, 30], size: 34 }),
        },
      ),
      before_44: picture('fishingRod', { at: [-297, 205], size: 110, angle: 20 }),
      new_41: carried('icon:bone', { at: [-60, 170], size: 100, hidden }),
      men_gui: touched(
        drawing(
          () => rect(0, 0, 196, 116, '#b57b45', 8) + rect(80, 50, 36, 12, '#f2c94c', 6),
          () => ({ x: 0, y: 0, width: 196, height: 116 }),
        ),
        { at: [-60, 170] },
      ),
      gou: figure(animal('dog', { mood: 'angry', acts: { at_42: { motion: 'still', mood: 'love' } } }), {
        at: [-210, -400],
        scale: 0.72,
      }),
      after_42: picture('icon:bone', { at: [-150, -330], size: 80, hidden }),
      futou: carried('icon:axe', { at: [-310, 20], size: 110 }),
      new_43: carried('plank', { at: [150, -500], size: 170, hidden }),
    },
  },
  beside: {
    nan: figure(angler, { at: [40, -440], scale: 0.85 }),
    waimian: group(
      {
        lu: picture(backdrop('street', 'night')),
        che: picture('car', { stands: [200, -390], size: 400 }),
        laopo: figure(wife, { at: [110, -470], scale: 0.85 }),
        nan2: figure(angler, { at: [-210, -440], scale: 0.85 }),
      },
      { hidden },
    ),
  },
  lost: {
    ting: picture(backdrop('room', 'evening')),
    ma: figure(person('oldWoman', { acts: { animation: { motion: 'handsOnHips', mood: 'angry' } } }), {
      at: [-210, -440],
      scale: 0.85,
    }),
    nan3: figure(angler, { at: [150, -440], scale: 0.85, starts: 'jing' }),
    xian: picture(cable(615), { at: [-60, 900], anchor: [0.5, 1] }),
    deng: picture('icon:light-bulb', { at: [-60, 245], size: 120, angle: 180 }),
  },
});
