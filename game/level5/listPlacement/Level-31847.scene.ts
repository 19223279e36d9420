// The heroine of a costume drama has read the script, and dresses for what will happen to her. Then it is rewritten.
// She knows what comes, and dresses for it.

import { oval, rect, repeat, shape } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';
import { netOver, snowyGround } from './things.scene.ts';

/** A skirt of panels, like a tent. */
const skirt = (one: `#${string}`, other: `#${string}`) =>
  drawing(
    () =>
      shape('-42,-220 42,-220 120,-150 190,0 95,16 0,0 -95,16 -190,0 -120,-150', one) +
      shape('-18,-220 18,-220 60,-140 95,16 0,0 -95,16 -60,-140', other) +
      shape('-4,-220 4,-220 22,-130 32,6 0,0 -32,6 -22,-130', one),
  );
/** A fish never shuts its eyes. */
const fishbowl = drawing(
  () =>
    oval(0, -70, 92, 76, '#e8f7ff') +
    shape('-90,-80 90,-80 84,-40 52,-4 -52,-4 -84,-40', '#8fd3f4') +
    oval(0, -138, 58, 11, '#c3d6ea'),
);

/** Two people whisper behind paper. */
const litWindow = drawing(
  () =>
    rect(-170, -190, 340, 520, '#5b3f58', 6) +
    rect(-132, -150, 264, 230, '#3d2a44', 6) +
    rect(-120, -138, 240, 206, '#ffdf8e') +
    oval(-46, -30, 30, 34, '#7a5a58') +
    shape('-98,68,0 -84,18 -46,4 -8,18 2,68,0', '#7a5a58') +
    oval(46, -38, 30, 34, '#7a5a58') +
    shape('-4,68,0 8,12 46,-4 84,12 98,68,0', '#7a5a58') +
    repeat(3, i => rect(i * 60 - 64, -138, 8, 206, '#3d2a44')) +
    rect(-120, -76, 240, 8, '#3d2a44') +
    rect(-120, 4, 240, 8, '#3d2a44'),
);
/**
 * The rod is drawn first and ends at y -80, inside the upper cap that runs from -88 to -72, so the
 * cap hides the joint. The five tassels start at -29, -16, -3, 10 and 23 and stay within the lower
 * cap. The whole is about 132 wide and 484 high, which is why the fourth page shows it at [130,
 * 480]: other proportions would squash it. Around y 315 it hangs down to 75. After the gift, new_4
 * replaces it with a tilted lantern near the floor and shards.
 */
const hangingLamp = drawing(
  () =>
    rect(-4, -420, 8, 340, '#8a5a2b') +
    rect(-34, -88, 68, 16, '#ffb02e', 5) +
    oval(0, -30, 66, 50, '#f8312f') +
    oval(0, -30, 34, 50, '#ff6a4d') +
    rect(-34, 12, 68, 14, '#ffb02e', 5) +
    repeat(5, i => rect(i * 13 - 29, 24, 5, 40, '#ffb02e')),
);
/** The walk on a city wall, with its battlements. */
const cityWall = drawing(
  () =>
    repeat(6, i => rect(i * 140 - 400, -70, 88, 74, '#a58f86', 4)) +
    rect(-420, 0, 840, 440, '#b9a297') +
    rect(-420, 0, 840, 14, '#8f7a72') +
    repeat(4, y =>
      repeat(7, i => {
        // Here y is the number of the row, 0 to 3, not a coordinate. Bricks start 124 apart from
        // the wall's left edge at -420, and odd rows move over by 62, half a step, so that the
        // joints of one row fall on the bricks of the next. Row 0 begins at -420, -296 and so on
        // up to 324; row 1 begins at -358 and ends with a brick at 386. Change the step of 124 and
        // the 62 has to stay half of it.
        const x = i * 124 - 420 + (y % 2) * 62;
        // A brick is 112 wide, which leaves a joint of 12 in a step of 124, but the last one in a
        // row is cut at the wall's right edge, 420. In an even row it starts at 324 and gets 96;
        // in an odd row it starts at 386 and gets 34. Without the minimum it would stick out by up
        // to 78. With seven bricks the width stays positive, but an eighth in an odd row would
        // start at 510 and make it negative. Rows are 62 apart and 50 high, so the joint between
        // them is 12 as well.
        return rect(x, 60 + y * 62, Math.min(112, 420 - x), 50, '#ae978c', 4);
      }),
    ),
);
/**
 * Two of them, one for each knee. At size 92 around -46 and 50 they leave a gap of only 4, so they
 * read as a pair and not as one lump. The second page uses the collage both as the gift's icon and
 * worn on her: the slot is 'feet', and dy -125 shifts it from there to suit her kneeling pose. The
 * third page's line about this gift says there are just two, so the number here and that line
 * belong together.
 */
const potatoes = collage(['icon:roasted-sweet-potato', -46, 0, 92], ['icon:roasted-sweet-potato', 50, 0, 92]);

/**
 * Spread first into who on the first nine pages, after which each page adds its own mood and,
 * except on the ninth, a colour. She stays the same person while her clothes change with the
 * story. The tenth page leaves it out on purpose of the plot: by then she has become the empress
 * dowager and takes the role 'empress'. "as const" keeps the role as the exact word 'consort';
 * otherwise its type would widen to any string when it is spread into a page.
 */
const she = { role: 'consort' } as const;

/**
 * Pages count from 1, and raw_ and new_ with a page's number mark the state before and after its
 * gift. Some places depend on each other: the table on the first page stands at -335 and is 130
 * high, so its top is at -205, and the bowl at -208 rests on it. On the ninth page the rival's
 * skirt has size 270 and the heroine's 400, since the largest skirt wins. In the finale at_win2
 * and after_win3 follow the line keys win2 and win3, so she breaks down when the rewrite is
 * announced, and the writer's helmet is marked hidden at first.
 */
export default rolePagesScene({
  id: 31847,
  name: '女主十套行头',
  title: '按剧本给女主配行头',
  levelType: '变美',
  captions: 'scene',
  larger: 1.8,
  inOneList: 'shuffled',
  bubbles: {
    director: { at: [215, 165], tail: 'right', voice: 'man', who: '' },
    star: { at: [-130, 200], who: 'starSk' },
    writer: { at: [190, 160], who: 'writerSk', tail: 'right' },
  },
  vain: { duck: ['', '嘎，这点高我都懒得飞'] },
  lines: {
    start: ['director', '第一场，准备，演员别看剧本'],
    win: ['star', '十场全活下来了，收工'],
    win2: ['writer', '观众嫌不虐，从头改'],
    win3: ['writer', '头盔先借我，怕你打我'],
  },
  pages: [
    {
      name: '看鱼的女主',
      who: { ...she, color: 'teal', mood: 'worried' },
      place: backdrop('palace', 'evening'),
      asks: '第一场，丽妃请我看鱼，鱼睡了才能走',
      refuses: '鱼还瞪着眼，我腿先软了',
      declines: { 护颈枕: '我站着睡了，鱼没睡', 一千集的剧: '鱼也爱看，更不睡了' },
      cheers: { motion: 'nod', mood: 'smug', pose: 'sit' },
      behind: { new_1: picture('stool', { stands: [-125, -335], size: [230, 140] }) },
      things: {
        stand: picture('table', { stands: [185, -335], size: [250, 130] }),
        fishbowl: picture(fishbowl, { stands: [185, -208], size: 190 }),
        fish: picture('icon:tropical-fish', { at: [185, -150], size: 92 }),
      },
      gifts: [
        {
          name: '小马扎',
          icon: 'stool',
          says: '坐三天了，它还没眨过眼',
          almost: { 救生圈: '我也防着她推，可这缸塞不下我' },
        },
      ],
    },
    {
      name: '罚跪的女主',
      who: { ...she, color: 'white', mood: 'cold', pose: 'kneel' },
      place: backdrop('ancientStreet', 'sunless'),
      behind: { snowOn: picture(snowyGround, { at: [0, -440], size: 748 }) },
      things: {
        snowfall1: picture('snow', { at: [185, 20], size: 370 }),
        snowfall2: picture('snow', { at: [-222, 40], size: 300 }),
      },
      asks: '第二场，跪到雪停，还不管饭',
      refuses: '膝盖说它不同意',
      declines: { 护颈枕: '太厚，裙子底下藏不住' },
      gifts: [
        {
          name: '烤红薯',
          icon: potatoes,
          says: '先垫膝盖，跪完再吃',
          almost: { 自带饭盒: '饭盒硌膝盖，有没有软点的' },
          worn: { icon: potatoes, at: 'feet', size: 130, dy: -125 },
        },
      ],
    },
    {
      name: '赴宴的女主',
      who: { ...she, color: 'purple', mood: 'worried' },
      place: backdrop('palace', 'festive'),
      things: {
        table: picture('roundTable', { stands: [185, -335], size: 270 }),
        fish: picture('steamedFish', { at: [135, -205], size: 100 }),
        stew: picture('icon:pot-of-food', { at: [232, -198], size: 84 }),
      },
      asks: '第三场，太后给我夹菜，自己一口不动',
      refuses: '剧本写着吃完就倒，还是得张嘴',
      gifts: [
        {
          name: '自带饭盒',
          icon: 'icon:bento-box',
          almost: { 烤红薯: '红薯就俩，太后非得分一个' },
          says: '臣妾肠胃弱，自己带了饭',
          worn: { icon: 'bento-box', at: 'handRight', size: 120 },
        },
      ],
    },
    {
      name: '台中间的女主',
      who: { ...she, color: 'green', mood: 'angry' },
      place: backdrop('palace', 'evening'),
      things: {
        raw_4: picture(hangingLamp, { at: [175, 315], size: [130, 480] }),
        new_4: group({
          lamp: picture('icon:red-paper-lantern', { at: [130, -285], size: 120, angle: 70 }),
          bits: picture('shards', { stands: [240, -335], size: 120 }),
        }),
      },
      asks: '第四场，导演让我站这儿别抬头',
      refuses: '剧本写着咣一声，这个挡不住',
      declines: { 降落伞: '掉下来的是灯，不是我' },
      gifts: [
        {
          name: '头盔',
          icon: 'helmet',
          says: '咣，灯碎了，我没碎，过',
          worn: { icon: 'draw:helmet', at: 'head', size: 190, dy: 96 },
        },
      ],
    },
    {
      name: '偷听的女主',
      who: { ...she, color: 'navy', mood: 'neutral' },
      place: backdrop('ancientStreet', 'night'),
      behind: { listened: picture(litWindow, { at: [175, -85], size: [330, 500] }) },
      things: {
        raw_5: group({
          buzz1: picture('icon:mosquito', { at: [-12, 62], size: 54 }),
          buzz2: picture('icon:mosquito', { at: [-250, -20], size: 46 }),
        }),
        new_5: picture(netOver, { stands: [-125, -342], size: [290, 560] }),
      },
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '第五场，窗外偷听，只听见嗡嗡嗡',
      refuses: '秘密没听着，先挨了八口',
      declines: { 头盔: '耳朵捂严了，还听啥' },
      gifts: [{ name: '蚊帐', icon: 'mosquitoNet', says: '秘密听全了，一个包没有' }],
    },
    {
      name: '打入冷宫的女主',
      who: { ...she, color: 'grey', mood: 'bored' },
      place: backdrop('palace', 'creepy'),
      asks: '第六场，打入冷宫，剧本说熬到头发白',
      refuses: '带上它，也熬不到头发白',
      gifts: [
        {
          name: '一千集的剧',
          icon: drawProp('television', { on: 1 }),
          says: '别放我出去，还没看到大结局',
          lies: { stands: [130, -335], size: 210 },
        },
      ],
    },
    {
      name: '逃跑的女主',
      who: { ...she, color: 'brown', mood: 'scared' },
      place: backdrop('ancientStreet', 'night'),
      behind: {
        raw_7: group({
          gate: picture('palaceGate', { stands: [170, -335], size: 420 }),
          guardSk: figure(
            person('man', {
              wears: 'scholar',
              color: 'navy',
              hair: 'topknot',
              mood: 'hungry',
            }),
            { at: [180, -345], scale: 0.78 },
          ),
        }),
        new_7: picture(drawProp('palaceGate', { open: 1 }), { stands: [170, -335], size: 420 }),
      },
      asks: '第七场，连夜出宫，守门的只认衣服',
      refuses: '守门的看了一眼，让我回去',
      declines: { 降落伞: '我是溜出宫，不是飘出宫' },
      gifts: [
        {
          name: '反光马甲',
          icon: 'icon:safety-vest',
          says: '侍卫开的门，还催我快点送',
          almost: { 自带饭盒: '饭盒给他，他吃完接着拦我', 烤红薯: '红薯给他，他吃完接着拦我' },
          worn: { icon: 'safety-vest', at: 'chest', size: 150 },
        },
      ],
    },
    {
      name: '跳城楼的女主',
      who: { ...she, color: 'red', mood: 'cry' },
      place: backdrop('meadow', 'evening'),
      asks: '第八场，跳城楼，剧组没钱，就搭了一层',
      refuses: '鸭子都看不下去了',
      declines: { 头盔: '戴这个跳，沉得更快' },
      behind: {
        // Nothing of it is seen on the page before.
        below: window([750, COVERED.height], {
          moat: picture('flood', { stands: [190, -600], size: [420, 200] }),
          duck: picture('icon:duck', { at: [215, -385], size: 90 }),
          wall: picture(cityWall, { at: [-320, -507], size: 750 }),
        }),
      },
      gifts: [
        {
          name: '救生圈',
          icon: 'icon:ring-buoy',
          says: '推吧，推轻点，妆是新画的',
          almost: { 降落伞: '这么矮，伞没开我先到了' },
          worn: { icon: 'ring-buoy', at: 'chest', size: 230, dy: 50 },
        },
      ],
    },
    {
      name: '封后的女主',
      who: { ...she, mood: 'worried' },
      place: backdrop('palace'),
      asks: '第九场，皇上眼神不好，裙子最大的当皇后',
      refuses: '皇上眯着眼，还是看不见我',
      declines: { 小马扎: '一坐下，裙子更小了' },
      cheers: { motion: 'float', mood: 'smug' },
      behind: {
        raw_9: figure(person('consort', { color: 'sky', mood: 'smug' }), { at: [185, -335], scale: 0.86 }),
        new_9_rival: figure(person('consort', { color: 'sky', mood: 'shocked' }), { at: [185, -335], scale: 0.86 }),
        hers: picture(skirt('#5fa8e8', '#a9d5f7'), { stands: [185, -345], size: 270 }),
      },
      things: { new_9: picture(skirt('#ffb02e', '#f8312f'), { stands: [-125, -350], size: 400 }) },
      gifts: [
        {
          name: '降落伞',
          icon: 'icon:parachute',
          says: '皇上看见了，风也看见了',
          almost: { 蚊帐: '软塌塌的，撑不起来' },
        },
      ],
    },
    {
      name: '当太后的女主',
      who: { role: 'empress', mood: 'sleepy' },
      place: backdrop('palace'),
      asks: '第十场，熬成太后了，头有八斤重',
      refuses: '脖子还是短了一截',
      gifts: [
        {
          name: '护颈枕',
          icon: 'pillow',
          says: '都退下吧，哀家要落枕了',
          worn: { icon: 'draw:pillow', at: 'neck', size: 150 },
        },
      ],
    },
  ],
  finale: {
    set: picture(backdrop('stage')),
    starSk: figure(
      person('consort', {
        wears: 'pyjamas',
        mood: 'joy',
        acts: { at_win2: { motion: 'cry', mood: 'cry', pose: 'kneel' } },
      }),
      { at: [-140, -335], scale: 0.95 },
    ),
    writerSk: figure(
      person('man', {
        hair: 'messy',
        wears: 'hoodie',
        mood: 'smug',
        slots: {
          page: { icon: 'scroll', at: 'handLeft', size: 110 },
          glasses: { look: 'glasses' },
          // He knows what comes, too.
          after_win3: { icon: 'draw:helmet', at: 'head', size: 190, dy: 96, hidden: true },
        },
      }),
      { at: [190, -335], scale: 0.92 },
    ),
  },
});
