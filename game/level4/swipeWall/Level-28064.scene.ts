// Somebody has caught her, and does it for the first time, by the book. She has six plans. The book has no chapter about two
// women who leave, and none about a wheelchair. Six plans to get away from somebody who has never caught anybody before.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

/**
 * Shorthand for whatever appears later. On a group it covers everything inside, so the stool, the
 * rice and the rain need no flag of their own.
 */
const hidden = true;
/**
 * What she gets for the wrong choice in the fifth step. Level28064 looks whether it is visible on
 * her and then keeps her seated. The lost page has a wheelchair of its own for the other ways to
 * lose, in before_5_2, so that there are not two. It is fitted to this one at her scale of 0.92:
 * 380 becomes 350, and the shift of 20 and -20 becomes 18 and -18, from [-170, -475] to [-152,
 * -493].
 */
const WHEELCHAIR = { icon: 'manual-wheelchair', at: 'feet', size: 380, dx: 20, dy: -20, z: 90 } as const;
/**
 * Rope, eye bags and dirt are slots so that single choices can take them away. Both choices of the
 * first step remove the rope, but only the meal removes the eye bags and only the wash the dirt.
 * The act at_5_2 is also played by name from Level28064, after the reaction to a step, so that she
 * does not stand up out of the wheelchair.
 */
const woman = person('woman', {
  hair: 'tangled',
  hairColor: 'red',
  wears: 'evening',
  color: 'pink',
  slots: {
    shengzi: { look: 'rope' },
    kun: { look: 'eyeBags' },
    zang: { look: 'dirty' },
  },
  acts: {
    at_start: { motion: 'still', mood: 'bored' },
    at_5_1: { motion: 'hug', mood: 'joy' },
    at_5_2: { pose: 'sit', motion: 'still', mood: 'bored' },
    at_won: { motion: 'wave', mood: 'joy' },
    at_won_2: { motion: 'handsOnHips', mood: 'smug' },
    at_lost: { pose: 'sit', motion: 'still', mood: 'bored' },
    at_lost_2: { pose: 'sit', motion: 'point', mood: 'smug' },
  },
});
/** He looks up what comes next. */
const READS = { motion: 'carry', mood: 'worried', shows: ['kai'], hides: ['shu'] } as const;
/**
 * He holds the book in two versions in the same hand: shu is closed, kai is open and hidden at
 * first. READS shows the one and hides the other together, since with only half of that he would
 * hold both or none. Acts without READS leave the book closed.
 */
const kidnapper = person('thief', {
  slots: {
    shu: { icon: 'blue-book', at: 'handRight', size: 90 },
    kai: { icon: 'open-book', at: 'handRight', size: 110, hidden },
  },
  acts: {
    at_start: { motion: 'point', mood: 'angry' },
    at_start_2: READS,
    at_hint_1: READS,
    at_1_1: READS,
    at_6_0: READS,
    at_right: { motion: 'lookAround', mood: 'happy' },
    at_wrong: { motion: 'laugh', mood: 'joy' },
    at_won: { motion: 'cry', mood: 'cry' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'lookAround', mood: 'worried' },
    at_lost: { motion: 'push', mood: 'worried' },
    at_lost_2: { motion: 'push', mood: 'cry' },
  },
});
/**
 * The second captive. Her rope is a slot called before_5_1, so it goes when the first choice of
 * the fifth step is taken and she is won over. In s1 she is placed as after_hint_5, and Level28064
 * finds her by that name to hang her onto nv.
 */
const other = person('clerk', {
  hair: 'bob',
  hairColor: 'brown',
  wears: 'pyjamas',
  color: 'sky',
  slots: { before_5_1: { look: 'rope' } },
  acts: {
    at_hint_5: { motion: 'still', mood: 'scared' },
    at_5_1: { motion: 'hug', mood: 'joy' },
    at_won: { motion: 'wave', mood: 'joy' },
    at_won_2: { motion: 'talk', mood: 'hungry' },
  },
});
/** The shutter is up, and there is the evening. */
const doorway = drawing(
  () =>
    rect(0, 0, 400, 630, '#ffc79a') +
    dot(290, 210, 46, '#ffe39a') +
    rect(0, 400, 400, 230, '#b9a6a6') +
    rect(30, 500, 110, 14, '#f3e4d8', 6) +
    rect(230, 500, 110, 14, '#f3e4d8', 6) +
    rect(0, 0, 400, 64, '#a89c9a') +
    rect(0, 54, 400, 12, '#8d8280'),
  () => ({ x: 0, y: 0, width: 400, height: 630 }),
);
/**
 * Stands both in the view and in s1, so the two show the same garage.
 */
const garage = picture(backdrop('garage', 'evening'));

/**
 * Groups within groups give a thing a beginning and an end: the stool by the door comes with
 * hint_2 and goes with hint_3, the meal lasts from hint_3 to hint_4, and the rain stops at hint_5
 * while its puddle stays. The kidnapper moves to the door at x -312 on hint_2 and back to 245 on
 * hint_5, which frees the place where the other woman appears. In 6_0 the 0 stands for the third
 * choice, and that one opens the shutter. An option that only removes something has undefined in
 * place of a look.
 */
export default dressUpScene({
  id: 28064,
  name: '绑匪第一天上班',
  title: '当着他的面逃出去',
  levelType: '搞笑',
  copies: ['jiesuan_nv', 'lunyi_nv'],
  view: {
    at: [0, -170],
    width: 700,
    of: {
      garage0: garage,
      nv0: figure(woman, { at: [-130, -560] }),
      fei0: figure(kidnapper, { at: [150, -560] }),
    },
  },
  bubbles: {
    nv_talk: { at: [0, 0] },
    fei_talk: { at: [270, -60], tail: 'right', mood: 'angry', who: 'fei' },
    nv_talk2: { at: [-220, 10], who: ['lunyi_nv', 'jiesuan_nv'] },
    fei_talk2: { at: [200, 10], who: ['fei3', 'fei2'], tail: 'right' },
  },
  speaks: 'nv_talk',
  shuffles: true,
  still: 2,
  puffs: 'whenTaken',
  goes: {
    hint_2: { fei: [-312, -480] },
    hint_5: { fei: [245, -490] },
  },
  lines: {
    start: ['fei_talk', '别动，书上说，你得怕我'],
    start_2: ['fei_talk', '我翻翻，下一步干啥'],
    won: ['fei_talk2', '别走呀，晚饭都做好了'],
    won_2: ['nv_talk2', '行，那打包，两份'],
    won_3: ['fei_talk2', '书上没有打包这一页'],
    lost: ['fei_talk2', '书上没写，还得推轮椅'],
    lost_2: ['nv_talk2', '左拐，我要晒太阳'],
  },
  steps: [
    {
      asks: '手绑着，他一不懂就低头翻书',
      left: ['喊肚子疼', 'icon:nauseated-face', '他翻目录去了，绳子我自己解', undefined, ['shengzi']],
      right: ['拿头撞门', 'door', '门没事，我起了个包', { look: 'plaster' }, ['shengzi']],
      answer: 'left',
    },
    {
      asks: '他搬凳子守门口，还问我他凶不凶',
      left: ['夸他', 'icon:thumbs-up', '他一高兴，把门外几条路都说了'],
      right: ['钻狗洞', 'icon:hole', '头出去了，裙子没出去', { wear: 'raggedDress', color: 'pink' }, ['clothes']],
      answer: 'left',
    },
    {
      asks: '他端来一碗饭，还说趁热',
      left: ['吃光', 'icon:cooked-rice', '手艺真好，有力气跑了', undefined, ['kun']],
      right: ['绝食', 'icon:zipper-mouth-face', '米饭真香，我饿出一身汗', { look: 'sweat' }],
      answer: 'left',
    },
    {
      asks: '漏雨了，地一踩就塌',
      left: ['接水洗脸', 'basin', '头也洗了，出门得像个人', { hair: 'wavy', color: 'red' }, ['hair', 'zang']],
      right: [
        '挖地道',
        'shovel',
        '地太软，挖一半我先掉下去了',
        [{ icon: 'crutch', at: 'handLeft', size: 210 }, { look: 'bandage' }],
      ],
      answer: 'left',
    },
    {
      asks: '又绑来一个，书上只教管一个',
      left: ['拉她入伙', 'icon:handshake', '俩人够了，再来一个能打牌'],
      right: ['先跑为敬', 'icon:running-shoe', '绊在她的绳子上，他推来辆轮椅', WHEELCHAIR],
      answer: 'left',
    },
    {
      asks: '光缠住他不行，光开门也不行',
      left: ['我去开门', 'icon:key', '刚摸着门，他说书上不让'],
      right: ['我去缠他', 'icon:speech-balloon', '他讲了半天童年，门还关着'],
      third: ['她问书，我开门', 'icon:open-book', '他翻到第八章，门开了'],
      opening: 'merge',
      answer: 'third',
    },
  ],
  s1: {
    garage,
    after_6_0: picture(doorway, { at: [-118, 70], hidden }),
    after_hint_4: group(
      {
        before_hint_5: group({ yu: picture('rain', { at: [200, 130], size: 220 }) }),
        di: picture('puddle', { at: [210, -420], size: 170 }),
      },
      { hidden },
    ),
    after_hint_2: group({ before_hint_3: picture('stool', { stands: [-190, -505], size: 110 }) }, { hidden }),
    after_hint_3: group(
      {
        before_hint_4: group({
          zhuo: picture('stool', { stands: [190, -600], size: 120 }),
          before_3_1: picture('icon:cooked-rice', { stands: [190, -500], size: 100 }),
          after_3_1: picture(drawProp('bowl', { color: 'red' }), { stands: [190, -500], size: 90, hidden }),
        }),
      },
      { hidden },
    ),
    after_hint_5: figure(other, { at: [-312, -490], scale: 0.85, hidden }),
    fei: figure(kidnapper, { at: [245, -490], scale: 0.85 }),
    nv: figure(woman, { at: [-10, -540] }),
  },
  s2: {
    street: picture(backdrop('street', 'evening')),
    fei2: figure(kidnapper, { at: [230, -540], scale: 0.95 }),
    ta: figure(other, { at: [-20, -520], scale: 0.92 }),
    jiesuan_nv: figure(woman, { at: [-230, -540], scale: 0.95 }),
    page_lost: group(
      {
        park: picture(backdrop('park')),
        fei3: figure(kidnapper, { at: [135, -560], scale: 0.95 }),
        lunyi_nv: figure(woman, { at: [-170, -475], scale: 0.92 }),
        before_5_2: group({ lunyi: picture('icon:manual-wheelchair', { stands: [-152, -493], size: 350 }) }),
      },
      { hidden },
    ),
  },
});
