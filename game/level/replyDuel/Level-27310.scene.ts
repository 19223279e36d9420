// The headmaster sends the dean to find out who eats in secret. He looks everywhere but in the headmaster's pocket.
// The pupils' own words give them away.

import { line, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, conversation, figure, group, picture } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { leftTalk } from './replyDuel.scene.ts';

/**
 * Lets entries say hidden in shorthand. Here it marks the places, the fries, the swipe box and
 * every slot or picture whose name starts with after_, while those starting with before_ are
 * visible from the start. The numbers in these names are step and reply: 102 is the first step's
 * second reply, so before_102_1 is the small notebook of size 90 and after_102_1 the large one of
 * size 130.
 */
const hidden = true;
/**
 * The pulse for the sparkles on boardBox. It needs no switch of its own, because the box starts
 * hidden and the level shows it on the last step alone.
 */
const beats = component('NodeAnimation', { motion: 'beat', size: 12, seconds: 0.9 });
/**
 * Where the two pupils stand, in the preview and in each of the seven places. Since the numbers
 * are shared, the pair is in the same spot whichever room slides in, and the dean, who stands
 * outside the rooms at x -215, keeps the same distance to them. The middle between 35 and 222 is
 * about 128, and the backboard, the fries and the swipe box are all set at x 130, so moving the
 * pupils means moving those three as well.
 */
const [HE, SHE] = [
  { at: [35, -445], scale: 1.15 },
  { at: [222, -465], scale: 1.15 },
] as const;
/**
 * Shared by the seven rooms cj2Sk to cj8Sk, which all start hidden. The level makes a room active
 * as it slides in and inactive once it has slid out. A room without this would be on stage from
 * the start and lie over the others.
 */
const place = { hidden } as const;

/**
 * Later shapes cover earlier ones, so the order matters. The inner plate leaves a rim of 8 on
 * every side, as 8 + 284 + 8 is 300, and the pale 90 by 60 panel turns the red block into a frame
 * 10 wide. The net has six strings: the first runs from x 106 to 114 and the last from 196 to 184,
 * so it narrows from 90 to 70. The strings end at y 196, below the plate's 180, and that is why
 * the second function gives a height of 200; with 180 the net would not fit.
 */
const backboard = drawing(
  () =>
    rect(0, 0, 300, 180, '#ffffff', 14) +
    rect(8, 8, 284, 164, '#e9eef8', 8) +
    rect(95, 60, 110, 80, '#f23d55', 4) +
    rect(105, 70, 90, 60, '#e9eef8', 2) +
    rect(100, 146, 100, 12, '#ff8a3c', 6) +
    repeat(6, i => line(`${106 + i * 18},158 ${114 + i * 14},196`, '#9c97a6', 4)),
  () => ({ x: 0, y: 0, width: 300, height: 200 }),
);

/** The look of each of them while the right thing is looked at. */
const caught = { motion: 'shake', mood: 'shocked' } as const;

/**
 * In the first six steps tips repeats the label of the first reply, which is the right one, so
 * change the two together. The seventh has a deed instead, and at_704 is numbered after its three
 * replies. In the gym, xin is listed before board, which keeps the fries behind it until it is
 * pulled down. In the rooftop step the pupils hide behind their backs in the pose hide, and caught
 * is widened with stand to bring the hands out. The level tells found, nothing, win and lose by
 * these keys.
 */
export default conversation({
  id: 27310,
  name: '教导主任出动',
  title: '抓住偷吃零食的学生',
  loses: { at: 'end' },
  // Takes no arguments, so the same sentence comes back whatever went wrong and at whichever step.
  // It is separate from the line lose, which the headmaster speaks after the last step.
  mistake: () => '您已操作失误，请重新开始。',
  levelType: '搞笑',
  view: {
    at: [0, -85],
    width: 750,
    of: {
      room0: picture(backdrop('classroom')),
      dean0: figure(person('boss', { hair: 'balding', slots: { glasses: { look: 'glasses' } }, mood: 'angry' }), {
        at: [-210, -465],
        scale: 1.1,
      }),
      he0: figure(
        person('schoolboy', {
          mood: 'shy',
          slots: { tang: { icon: 'lollipop', at: 'chest', size: 100, dx: 30, dy: -10 } },
        }),
        HE,
      ),
      she0: figure(person('schoolgirl', { mood: 'shy' }), SHE),
    },
  },
  bubbles: {
    talk3: { ...leftTalk(150), who: 'man2Sk' },
    talk1: { at: [205, 150], tail: 'right', who: 'cj1_man1Sk' },
  },
  asks: '',
  teller: 'girl',
  messageAt: [110, 150],
  replies: 'talk3',
  lines: {
    start: ['talk1', '最近学生总偷吃，嗝，去查查'],
    start2: ['talk3', '校长放心，一个也跑不了'],
    found: ['talk3', '抓到一对偷吃的，叫家长'],
    nothing: ['talk3', '没事呀，同学，早点回家'],
    lose: ['talk1', '一对没抓全，你是去散步的吧'],
    win: ['talk1', '抓得好，升你当副校长'],
    win2: ['talk3', '校长，您兜里也掉了块饼干'],
    win3: ['talk1', '咳，那是我收缴的证据'],
  },
  steps: [
    {
      asks: '主任好，我们都倒背如流了',
      tips: '查课本',
      replies: [
        ['查课本', '倒背如流，所以书也倒着拿', '这是饼干，不，书签'],
        ['查本子', '本子给我看看', '空的，还没开始记'],
        ['查帽子', '屋里戴什么帽子', '昨天自己剪的头'],
      ],
    },
    {
      asks: '装了二十本书，一点都不沉',
      tips: '查书包',
      replies: [
        ['查书包', '二十本书不沉，打开', '这是，这是爆米花写的书'],
        ['查手', '手拿出来我看看', '洗了，能吃饭'],
        ['查名牌', '名牌戴了没有', '戴了，您看，戴正了'],
      ],
    },
    {
      asks: '主任站远点，青菜怕热会化',
      tips: '查饭盒',
      replies: [
        ['查饭盒', '青菜会化，饭盒给我', '巧克力，是它先躲进来的'],
        ['查外套', '把外套口袋翻出来', '里面还有个口袋'],
        ['查水杯', '杯子里泡的什么', '枸杞，养生'],
      ],
    },
    {
      asks: '我们感冒了，脖子甜，不，疼',
      tips: '查领口',
      replies: [
        ['查领口', '领子里鼓鼓的是啥', '糖，不，是扣子'],
        ['查手提袋', '袋子打开', '袋子里还有个袋子'],
        ['查口罩', '口罩摘了', '脸上沾了饭粒'],
      ],
    },
    {
      asks: '我们头发真甜，不，真香',
      tips: '查头发',
      replies: [
        ['查头发', '头发撩起来', '这是耳机，带糖霜的'],
        ['查耳机线', '线拔了', '拔了，还是英语'],
        ['查手心', '手心摊开', '抄的单词，不是菜谱'],
      ],
    },
    {
      asks: '主任好，我们只鞠躬，不握手',
      tips: '查手',
      replies: [
        ['查手', '两只手都伸出来', '放大镜，校长刚借走一个'],
        ['查垃圾桶', '桶里藏了什么', '垃圾，您闻闻'],
        ['查围巾', '这么热戴围巾', '我脖子怕风'],
      ],
    },
    {
      asks: '我们在练投篮，薯，数到八十了',
      replies: [
        ['查女生', '你脸怎么红了', '晒的，室内也晒'],
        ['查男生', '你脸怎么也红了', '热的，不是辣的'],
        ['查刘海', '刘海撩起来', '下面是眉毛'],
      ],
      deed: '篮板后头藏着你俩的薯条',
      tips: '【脑洞点】下滑篮板',
    },
  ],
  game: {
    school: picture(backdrop('hallway')),
    visitors: group({
      cj2Sk: group(
        {
          p1: picture(backdrop('classroom')),
          he1: figure(
            person('schoolboy', {
              slots: {
                before_102_1: { icon: 'notebook', at: 'handLeft', size: 90 },
                after_102_1: { icon: 'notebook', at: 'handLeft', size: 130, hidden },
                before_103_1: { look: 'beanieHat', color: 'red' },
              },
              acts: { at_101_1: caught },
            }),
            HE,
          ),
          she1: figure(
            person('schoolgirl', {
              slots: {
                shu: { icon: 'blue-book', at: 'handLeft', size: 96, turn: 180, dy: 22 },
                after_101_1: { icon: 'cookie', at: 'handLeft', size: 100, hidden },
                before_101_1: { icon: 'cookie', at: 'handLeft', size: 54, dy: -4, z: 62 },
              },
              acts: { at_101_1: { ...caught, hides: ['shu'] } },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj3Sk: group(
        {
          p2: picture(backdrop('hallway')),
          he2: figure(
            person('schoolboy', {
              slots: {
                before_201_1: { icon: 'backpack', at: 'handLeft', size: 150 },
                after_201_1: { icon: 'popcorn', at: 'handLeft', size: 130, hidden },
                after_202_1: { icon: 'hand-with-fingers-splayed', at: 'handRight', size: 80, hidden },
              },
              acts: { at_201_1: caught },
            }),
            HE,
          ),
          she2: figure(
            person('schoolgirl', {
              slots: {
                before_201_1: { icon: 'backpack', at: 'handLeft', size: 150 },
                after_201_1: { icon: 'popcorn', at: 'handLeft', size: 130, hidden },
                after_203_1: { icon: 'identification-card', at: 'chest', size: 70, hidden },
              },
              acts: { at_201_1: caught },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj4Sk: group(
        {
          p3: picture(backdrop('restaurant')),
          he3: figure(
            person('schoolboy', {
              slots: {
                before_301_1: { icon: 'bento-box', at: 'handRight', size: 110 },
                before_302_1: { wear: 'coat', color: 'brown', length: 0.5 },
                before_303_1: { icon: 'teacup-without-handle', at: 'handLeft', size: 62 },
                after_303_1: { icon: 'teacup-without-handle', at: 'handLeft', size: 84, hidden },
              },
              acts: { at_301_1: caught },
            }),
            HE,
          ),
          she3: figure(
            person('schoolgirl', {
              slots: {
                before_301_1: { icon: 'bento-box', at: 'handLeft', size: 110 },
                after_301_1: { icon: 'chocolate-bar', at: 'handLeft', size: 110, hidden },
                before_303_1: { icon: 'teacup-without-handle', at: 'handRight', size: 62 },
                after_303_1: { icon: 'teacup-without-handle', at: 'handRight', size: 84, hidden },
              },
              acts: { at_301_1: caught },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj5Sk: group(
        {
          p4: picture(backdrop('park')),
          he4: figure(
            person('schoolboy', {
              slots: {
                before_401_1: { look: 'scarf', color: 'navy' },
                after_401_1: { icon: 'candy', at: 'chest', size: 100, dx: 34, dy: -4, hidden },
                before_403_1: { look: 'mask' },
              },
              acts: { at_401_1: caught },
            }),
            HE,
          ),
          she4: figure(
            person('schoolgirl', {
              slots: {
                before_401_1: { icon: 'candy', at: 'chest', size: 46, dx: 14, dy: -26 },
                after_401_1: { icon: 'candy', at: 'chest', size: 100, dx: 34, dy: -4, hidden },
                before_402_1: { icon: 'handbag', at: 'handLeft', size: 110 },
                after_402_1: { icon: 'shopping-bags', at: 'handLeft', size: 110, hidden },
                before_403_1: { look: 'mask' },
              },
              acts: { at_401_1: caught },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj6Sk: group(
        {
          p5: picture(backdrop('rooftop')),
          he5: figure(
            person('schoolboy', {
              slots: {
                before_501_1: { icon: 'doughnut', at: 'face', size: 62, dx: 78, z: -99 },
                after_501_1: { icon: 'doughnut', at: 'face', size: 84, dx: 78, hidden },
                before_502_1: { icon: 'musical-note', at: 'handLeft', size: 70 },
                after_503_1: { icon: 'memo', at: 'handLeft', size: 80, hidden },
              },
              acts: { at_501_1: caught },
            }),
            HE,
          ),
          she5: figure(
            person('schoolgirl', {
              slots: {
                after_501_1: { icon: 'doughnut', at: 'face', size: 84, dx: 78, hidden },
                after_503_1: { icon: 'memo', at: 'handRight', size: 80, hidden },
              },
              acts: { at_501_1: caught },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj7Sk: group(
        {
          p6: picture(backdrop('office')),
          before_602_1: picture('bin', { stands: [125, -400], size: 130 }),
          after_602_1: picture(drawProp('bin', { full: 1 }), { stands: [125, -400], size: 150, hidden }),
          he6: figure(
            person('schoolboy', {
              pose: 'hide',
              slots: {
                after_601_1: { icon: 'lollipop', at: 'handRight', size: 100, hidden },
                before_603_1: { look: 'scarf', color: 'red' },
              },
              acts: { at_601_1: { ...caught, pose: 'stand' } },
            }),
            HE,
          ),
          she6: figure(
            person('schoolgirl', {
              pose: 'hide',
              slots: {
                after_601_1: { icon: 'lollipop', at: 'handRight', size: 90, hidden },
              },
              acts: { at_601_1: { ...caught, pose: 'stand' } },
            }),
            SHE,
          ),
        },
        place,
      ),
      cj8Sk: group(
        {
          p7: picture(backdrop('gym')),
          xin: group(
            {
              shelf: picture(ground('#c98f50', { size: [210, 18] }).art!, { at: [130, 212], size: [210, 18] }),
              fries: picture('icon:french-fries', { at: [130, 300], size: 170 }),
            },
            { hidden },
          ),
          board: picture(backboard, { at: [130, 285], size: 236 }),
          he7: figure(
            person('schoolboy', {
              slots: { after_702_1: { look: 'makeup', hidden } },
              acts: { at_701_1: caught, at_704: caught },
            }),
            HE,
          ),
          she7: figure(
            person('schoolgirl', {
              slots: { after_701_1: { look: 'makeup', hidden }, before_703_1: { look: 'longFringe' } },
              acts: { at_701_1: caught, at_704: caught },
            }),
            SHE,
          ),
        },
        place,
      ),
    }),
    xiaozhang: group({
      cj1_man1Sk: figure(
        person('oldMan', {
          wears: 'suit',
          slots: { qing: { icon: 'cookie', at: 'feet', size: 90, dx: 60, hidden } },
          acts: {
            talk: { motion: 'argue', mood: 'angry' },
            at_win: { motion: 'clap', mood: 'joy' },
            at_win2: { motion: 'still', mood: 'shocked', shows: ['qing'] },
            at_win3: { motion: 'still', mood: 'shy', shows: ['qing'] },
          },
        }),
        {
          at: [205, -465],
          scale: 1.1,
        },
      ),
    }),
    man2Sk: figure(
      person('boss', {
        hair: 'balding',
        slots: { glasses: { look: 'glasses' } },
        mood: 'angry',
        acts: {
          talk: { motion: 'handsOnHips', mood: 'angry' },
          walk: 'walk',
          at_lose: { motion: 'scared', mood: 'worried' },
          at_win: { motion: 'clap', mood: 'joy' },
          at_win2: { motion: 'point', mood: 'smug' },
        },
      }),
      { at: [-215, -465], scale: 1.1 },
    ),
    imgNode: group({
      boardBox: area(
        [250, 200],
        { at: [130, 285], hidden },
        { click: area([0, 0]), shan: picture('sparkles', { size: 110, has: [beats] }) },
      ),
    }),
  },
});
