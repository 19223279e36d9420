// Brother and sister ask each other ten questions, and whoever has the
// better answer has the pillow, which is whoever looks at the other one closely. In the end their mother has one question.

import { line, path } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, collage, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';
import { BETWEEN, leftTalk, PAIR, rightTalk } from './replyDuel.scene.ts';

/** The pillow that had a cake in it. */
const hole = drawing(
  () =>
    path('M4 24L18 6 32 16 50 2 66 15 84 5 98 22 84 44 68 34 52 50 34 36 18 46Z', '#3d5a80') +
    path('M12 20Q28 34 50 22Q72 34 90 18L84 5 66 15 50 2 32 16 18 6Z', '#ffffff'),
);
/**
 * The hole comes second so that it lies on the pillow. It is 84 wide on a pillow of 130, which
 * leaves a rim of whole cloth around it.
 */
const torn = collage(['pillow', 0, 0, 130], [hole, 0, 2, 84]);

/**
 * Read off the second parameter of person, so it follows whatever slots person accepts. The inner
 * NonNullable is for the parameter and the outer one for its slots, as either may be left out.
 */
type Slots = NonNullable<NonNullable<Parameters<typeof person>[1]>['slots']>;
/**
 * Shared by the whole pillow and the torn one, which so appears in the same hand, at the same size
 * and held at the same point. The grip lies halfway across and close to one end, not in the
 * middle. The const assertion keeps it a pair, where it would otherwise become a list of any
 * length.
 */
const HELD = { at: 'handRight', size: 130, grip: [0.5, 0.12] } as const;
/**
 * Brother and sister differ in role, colour and extra slots, and move alike. The names in acts are
 * those that the level class asks for, so renaming one here means renaming it there. A blow and
 * its effect run once instead of looping: beida starts 0.2 seconds after da, so its 0.8 seconds
 * end at about 1.0, later than the 0.7 of da. The caller's slots follow the pillow, and one called
 * zhentou would replace it.
 */
const fighter = (who: 'schoolgirl' | 'schoolboy', color: 'pink' | 'sky', slots: Slots) =>
  person(who, {
    wears: 'pyjamas',
    color,
    idle: 'daiji',
    slots: { zhentou: { icon: 'draw:pillow', ...HELD }, ...slots },
    acts: {
      daiji: { motion: 'idle', mood: 'smug' },
      shuohua: { motion: 'talk', mood: 'happy' },
      da: { motion: 'attack', mood: 'joy', seconds: 0.7, loop: false },
      beida: { motion: 'shake', mood: 'shocked', seconds: 0.8, loop: false },
      kaixin: { motion: 'happy', mood: 'joy' },
      yun: { motion: 'shake', mood: 'dizzy' },
    },
  });

/**
 * The frame is given by hand, since the control points of the curves reach out to -8 and -6 while
 * the curves themselves don't. The outline comes no nearer to the left and the top than about 3,
 * so half of its stroke, which is 2, still fits inside the 94 by 100.
 */
const feather = drawing(
  () =>
    path('M6,94Q-8,40 40,6Q92,-6 88,30Q80,78 22,82Z', '#ffffff', 'stroke="#c9d3e6" stroke-width="4"') +
    line('4,98 66,26', '#c9d3e6', 4),
  () => ({ x: 0, y: 0, width: 94, height: 100 }),
);

/**
 * The first reply of a step is the right one, and many of these point at something to be seen: the
 * plane on his head, the white moustache, the kiss mark, the robot. Those slots have to stay as
 * long as their steps do. Where a right reply has no third entry, he has no answer to it. The
 * second miss ends the duel at once, and hearts(2) goes with that number. The name after_win
 * stands both for the torn pillow in his hand and for the feathers on the floor, all hidden at
 * first, and the mother's line win2 needs the torn pillow to make sense.
 */
export default conversation({
  id: 29627,
  name: '灵魂十连问',
  title: '用枕头说服哥哥',
  loses: { at: 2 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    girl_talk: { ...leftTalk(120), who: 'nv' },
    boy_talk: { ...rightTalk(120), who: 'nan' },
    ma_talk: { at: [0, 200], tail: 'right', mood: 'angry', who: 'last' },
  },
  asks: 'boy_talk',
  replies: 'girl_talk',
  sounds: { bgm: { music: 'playful' }, triumph: { sound: 'boing' } },
  lines: {
    lose: ['boy_talk', '叫哥，顺便倒杯水'],
    win: ['girl_talk', '赢了，遥控器拿来'],
    win2: ['ma_talk', '我藏枕头里的蛋糕呢，谁拆的'],
    win3: ['girl_talk', '哥拆的'],
  },
  steps: [
    {
      asks: '遥控器归我，你有意见吗',
      replies: [
        ['电池归我', '行，电池归我', '没，没电池，我拿它干嘛'],
        ['沙发认人', '沙发是我坐热的，它认人', '那你看沙发去'],
        ['我先抢到的', '我先抢到的', '那我再抢回来'],
      ],
    },
    {
      asks: '作业写完没有，拿来我检查',
      replies: [
        ['在你头上', '被你折成飞机，插头上了', '怪，怪不得头顶发凉'],
        ['它困了', '写一半它困了，别吵它', '正好，一起叫醒'],
        ['写完了', '早写完了', '那拿来我抄，不，检查'],
      ],
    },
    {
      asks: '最后一块蛋糕谁吃的，嗝',
      replies: [
        ['你长胡子了', '你咋长了撇白胡子，还是甜的'],
        ['怕过期', '它怕过期，自己走的', '它长腿了呀，嗝'],
        ['妈吃的', '是妈吃的', '那你问她去，我可不敢'],
      ],
    },
    {
      asks: '你咋老穿我衣服',
      replies: [
        ['看看你的脚', '那你脚上，咋是我的粉拖鞋'],
        ['替你试毒', '替你试试有没有虫', '有虫，就是你'],
        ['借一下', '就借一下', '借的那天，还下着雪呢'],
      ],
    },
    {
      asks: '妈睡前只亲我，从不亲你',
      replies: [
        ['看看我的脸', '你看我脸上，红的是啥'],
        ['她没戴眼镜', '她没戴眼镜，亲错人了', '妈又不近视'],
        ['我不稀罕', '我才不稀罕', '那你撅嘴干嘛'],
      ],
    },
    {
      asks: '我刷碗，你擦桌子，凭啥',
      replies: [
        ['桌子大', '桌子比碗大，我吃亏'],
        ['换换', '那咱俩换', '行，碗都在这了'],
        ['碗喜欢你', '碗就喜欢你', '那我介绍给你'],
      ],
    },
    {
      asks: '我机器人丢了，谁拿的',
      replies: [
        ['你拿着呢', '你左手拿的是啥', '我，我是考考你'],
        ['离家出走', '它嫌你不洗脚，离家出走了', '它又没鼻子'],
        ['我赔你', '我赔你', '行，拿遥控器赔'],
      ],
    },
    {
      asks: '枕头这么鼓，压岁钱吧，借我五十',
      replies: [
        ['钱在妈那', '钱在妈那，你先去要'],
        ['是蛋糕', '鼓的是蛋糕', '你当我傻呀'],
        ['没有钱', '我没有钱', '那它鼓啥，生气呀'],
      ],
    },
    {
      asks: '咱俩谁是捡来的，我可最像爸',
      replies: [
        ['爸也是', '奶奶说，爸也是捡来的'],
        ['你是', '你是', '你才是'],
        ['我是', '行行，我是', '承认了吧'],
      ],
    },
    {
      asks: '最后问一句，服不服',
      replies: [
        ['问枕头', '你问问枕头服不服'],
        ['服', '服了服了', '服了就叫哥'],
        ['不服', '就不服', '那再来十题'],
      ],
    },
  ],
  game: {
    woshi: picture(backdrop('bedroom', 'night')),
    yao: picture('remote', { at: [0, -500], size: 90, angle: 60 }),
    last: figure(
      person('mother', {
        idle: 'daiji',
        wears: 'pyjamas',
        mood: 'angry',
        acts: { shuohua: { motion: 'argue', mood: 'angry' } },
      }),
      BETWEEN,
    ),
    nv: figure(
      fighter('schoolgirl', 'pink', {
        dianchi: { icon: 'battery', at: 'handLeft', size: 76 },
        wen: { look: 'kissMark' },
      }),
      { at: [-190, -465], scale: 1.3 },
    ),
    nan: figure(
      fighter('schoolboy', 'sky', {
        feiji: { icon: 'draw:paperPlane', at: 'head', size: 84, dy: 10 },
        naiyou: { look: 'moustache', color: 'white' },
        jiqi: { icon: 'robot', at: 'handLeft', size: 76 },
        after_win: { icon: torn, ...HELD, hidden: true },
      }),
      { at: [190, -465], scale: [-1.36, 1.36] },
    ),
    yumao: picture(feather, { at: [0, 60], size: 200, hidden: true }),
    after_win: group(
      {
        f1: picture(feather, { at: [-300, -530], size: 70 }),
        f2: picture(feather, { at: [-60, -555], size: 84, angle: 70 }),
        f3: picture(feather, { at: [90, -520], size: 64, angle: 200 }),
        f4: picture(feather, { at: [290, -550], size: 76, angle: 130 }),
      },
      { hidden: true },
    ),
    hearts: hearts(2),
  },
});
