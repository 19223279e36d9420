// A father is examined before his daughter may go to the kindergarten. In every picture something is not what it seems.

import { type BackdropName, drawProp, drawUi, person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  figure,
  group,
  hearts,
  type Place,
  picture,
  QUARREL,
  STRUCK,
  shadowless,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';

const teacher = person('teacher', { idle: 'daiji', slots: STRUCK, acts: QUARREL });
const dad = person('father', {
  idle: 'daiji',
  mood: 'worried',
  slots: STRUCK,
  acts: { ...QUARREL, at_win2: { motion: 'nod', mood: 'joy' } },
});
const kid = person('girl', {
  idle: 'daiji',
  slots: { ...STRUCK, lollipop: { icon: 'lollipop', at: 'handRight' } },
  acts: QUARREL,
});

/** A picture of the test. `before` goes and `after` comes when the right answer is given. */
const test = (place: BackdropName, before: Items, after: Items, still: Items = {}) =>
  window(
    [516, 296],
    {
      ground: group({ wall: picture(backdrop(place)) }, { at: [0, 130], scale: 0.72 }),
      ...still,
      before: group(before),
      after: group(after, { hidden: true }),
    },
    { hidden: true },
  );
const GROUND = -132;
const small = (who: ReturnType<typeof person>, x: number, place: Place = {}) =>
  figure(who, { at: [x, GROUND], scale: 0.47, ...place });

const gazer = { slots: { phone: { icon: 'mobile-phone', at: 'handRight' } }, mood: 'bored' } as const;

const FRIDGE = { stands: [0, GROUND], size: 125 } as const;

export default conversation({
  id: 29531,
  name: '图里有玄机',
  title: '看图考爸爸',
  loses: { at: 3, inTheEnd: true, back: 'step' },
  levelType: '动脑',
  view: { at: [0, -250], width: 720 },
  teller: 'man',
  messageAt: [0, -12],
  bubbles: {
    role1_talk: { at: [-170, -78] },
    kid_talk: { at: [205, -92], tail: 'right' },
  },
  asks: 'role1_talk',
  replies: '',
  lines: {
    start: ['role1_talk', '娃在旁边歇会，我们先考家长'],
    lose: ['role1_talk', '家长留级，娃您先领回去'],
    win: ['role1_talk', '恭喜，您明天来上小班'],
    win2: ['kid_talk', '爸爸要听老师的话'],
  },
  steps: [
    {
      asks: '这冰箱开了一夜，什么最贵',
      replies: [
        ['电费', '电费，门一直没关呢'],
        ['西瓜', '西瓜，冬天十块钱一斤'],
        ['奶酪', '奶酪，我媳妇的，谁吃谁跪'],
      ],
    },
    {
      asks: '这三位，谁在装睡',
      replies: [
        ['小狗', '小狗，它手机还亮着呢'],
        ['小猫', '小猫，猫一般不午睡'],
        ['小猪', '小猪，呼噜打得太假了'],
      ],
    },
    {
      asks: '蛋糕是谁偷吃的',
      replies: [
        ['爷爷', '爷爷，头上还顶着草莓'],
        ['弟弟', '弟弟，他看着就饿'],
        ['蛋糕自己', '蛋糕自己，它想开了'],
      ],
    },
    {
      asks: '锅里这条鱼在干嘛',
      replies: [
        ['泡温泉', '泡温泉，小黄鸭都带了'],
        ['等人救', '等人救它，火都点上了'],
        ['熬汤', '熬汤，就差两根葱了'],
      ],
    },
    {
      asks: '您家的全家福，爸爸在哪',
      replies: [
        ['手机后面', '手机后面，那个就是我'],
        ['没拍全', '没拍全吧，爸爸个子高'],
        ['上班去了', '上班去了，爸爸可忙了'],
      ],
    },
    {
      asks: '最后一题，一家三口是什么字',
      replies: [
        ['人', '一人玩一个手机'],
        ['人', '一人玩一个手机'],
        ['人', '一人玩一个手机'],
      ],
      merges: ['从', '众'],
      deed: '众，三个人得挤在一块',
      tips: '拖动三个“人”合成“众”，|选“众”',
    },
  ],
  game: {
    classroom: picture(backdrop('classroom')),
    role1: figure(teacher, { at: [-250, -485], scale: 0.68 }),
    dad: figure(dad, { at: [60, -485], scale: 0.68 }),
    kid: figure(kid, { at: [235, -485], scale: 0.7 }),
    frame: picture(drawUi('card', 560, 344), { at: [0, 212] }),
    notice: words('家长入园考试', { letters: 64, color: '#8f6ad0' }, { at: [0, 217] }),
    img: group(
      {
        fridge: test(
          'room',
          { open: picture(drawProp('fridge', { open: 1 }), FRIDGE) },
          {
            shut: picture('fridge', FRIDGE),
            one: picture(shadowless('icon:money-with-wings'), { at: [-150, 70], size: 90 }),
            two: picture(shadowless('icon:money-with-wings'), { at: [150, 30], size: 110 }),
          },
        ),
        sleepers: test(
          'bedroom',
          { dog: picture(drawProp('dog', { mood: 'asleep' }), { stands: [-12, GROUND], size: 150 }) },
          { dog: picture(drawProp('dog', { mood: 'shocked' }), { stands: [-12, GROUND], size: 150 }) },
          {
            cat: picture(drawProp('cat', { mood: 'asleep' }), { stands: [-170, GROUND], size: 130 }),
            pig: picture(drawProp('pig', { mood: 'asleep' }), { stands: [176, GROUND], size: 150 }),
            phone: picture('icon:mobile-phone', { at: [64, GROUND + 20], size: 44, angle: -20 }),
          },
        ),
        cake: test(
          'livingRoom',
          { grandpa: small(person('oldMan', { slots: { berry: { icon: 'strawberry', at: 'head', size: 70 } } }), 130) },
          {
            grandpa: small(
              person('oldMan', { mood: 'shy', slots: { berry: { icon: 'strawberry', at: 'head', size: 70 } } }),
              130,
            ),
            oops: picture('surprise', { at: [200, 90], size: 70 }),
          },
          {
            boy: small(person('boy', { mood: 'hungry' }), -150),
            table: picture('table', { stands: [-10, GROUND - 10], size: 170 }),
            plate: picture('plate', { at: [-10, -34], size: 84 }),
          },
        ),
        fish: test(
          'kitchen',
          {},
          { glasses: picture('icon:sunglasses', { at: [-57, 20], size: 72 }) },
          {
            steam: picture('steam', { at: [-6, 112], size: 60 }),
            pot: picture(drawProp('pot', { open: 1 }), { stands: [0, GROUND - 4], size: 250 }),
            water: window(
              [190, 130],
              {
                fish: picture('icon:tropical-fish', { at: [-38, -28], size: 120 }),
                duck: picture('rubberDuck', { at: [48, -36], size: 80 }),
              },
              { at: [0, 42] },
            ),
          },
        ),
        portrait: test(
          'park',
          { phone: picture('phone', { stands: [130, GROUND + 50], size: 130 }) },
          { heart: picture('hearts', { at: [60, 100], size: 90 }) },
          {
            mother: small(person('mother', { mood: 'happy' }), -130),
            girl: small(person('girl', { mood: 'happy' }), 0),
            father: small(person('father', { mood: 'shy' }), 130),
          },
        ),
        family: test(
          'livingRoom',
          {
            mother: small(person('mother', gazer), -190),
            girl: small(person('girl', gazer), 0),
            father: small(person('father', gazer), 190),
          },
          {
            mother: small(person('mother', { mood: 'joy' }), -62),
            father: small(person('father', { mood: 'joy' }), 62),
            girl: small(person('girl', { mood: 'joy' }), 0, { at: [0, GROUND - 12] }),
            love: picture('hearts', { at: [0, 110], size: 110 }),
          },
        ),
      },
      { at: [0, 217] },
    ),
    question: words(
      '',
      { letters: 38, color: '#ffffff', rim: '#4a3558' },
      { at: [0, -12], size: [700, 50], hidden: true },
    ),
    hearts: hearts(3, [0, 404]),
    progressText: words('', { letters: 32, color: '#ffffff', rim: '#4a3558' }, { at: [185, 404], size: [90, 44] }),
  },
});
