// A notice in the hall complains of "certain people", and ten neighbours say that it can't mean
// them. Each has left two things behind. Whoever glued the notice to the new paint has listened at their walls.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

/**
 * Behind the first four neighbours, who make two pairs, and again in the finale. The first of each
 * pair adds the notice to it, calling notice with 1 and then 2, so the number tells the pair and
 * keeps the keys of the two copies apart.
 */
const hall = backdrop('hallway');
/**
 * Behind the fifth to eighth neighbours. The last two stand in the same park in the evening and
 * ask for that backdrop themselves, so a change here doesn't reach them.
 */
const yard = backdrop('park');
/**
 * Drawn around its own origin, so the plate and its words can be given the same position. The four
 * characters at 24 take about 96 of the 116 in width. It serves both copies of the notice and the
 * finale.
 */
const tag = drawing(() => rect(-58, -20, 116, 40, '#ffd04a', 6));
/** It hangs on the door that they stand before, and hides most of an older sign. */
const notice = (page: number) => ({
  [`notice${page}`]: picture('sheet', { at: [-12, 105], size: 100 }),
  [`wetPaint${page}`]: picture(tag, { at: [-12, 12] }),
  [`wetPaintText${page}`]: words('油漆未干', { letters: 24, color: '#4a3558' }, { at: [-12, 12] }),
  [`noticeText${page}`]: words('某些人\n注意点', { letters: 22, color: '#c0392b', lineHeight: 25 }, { at: [-12, 108] }),
});
/** What is left of it on its collar. */
const leash = drawing(
  () =>
    dot(-44, 24, 26, 'none', 'stroke="#e8304f" stroke-width="11"') +
    line('-22,8 0,-22 30,-16 46,-44', '#c9985a', 13) +
    line('46,-44 40,-66', '#c9985a', 5) +
    line('46,-44 54,-66', '#c9985a', 5) +
    line('46,-44 66,-56', '#c9985a', 5),
);
/**
 * The back of the notice, with a brown edge 5 wide around a face of 234 by 354. Ten lines of 34
 * need 340, so the book just fits and an eleventh line would not. In the finale it sits in the
 * hidden group after_win2, listed before the text that belongs on it.
 */
const page = drawing(() => rect(-122, -182, 244, 364, '#c9a06a', 8) + rect(-117, -177, 234, 354, '#fffdf4', 6));
/** A ball has been through it. */
const brokenWindow = drawing(
  () =>
    rect(-60, -60, 120, 120, '#a8703c', 8) +
    rect(-48, -48, 96, 96, '#8fd0f5', 3) +
    shape(
      '-34,-8,0 -14,-16,0 -10,-38,0 6,-18,0 30,-26,0 20,-2,0 36,18,0 10,16,0 0,36,0 -10,14,0 -32,18,0 -20,2,0',
      '#3b3145',
    ),
);
/**
 * The same brick twice, shifted by 46 across and 38 down or up. That is less than their size of
 * 74, so they overlap and read as one handful. It has to show two, since the owner says that one
 * is his and the other is from downstairs.
 */
const tiles = collage(['icon:brick', -20, 16, 74], ['icon:brick', 26, -22, 74]);

/** Somebody has kept a book about them all, on the back of the notice. Read downwards, its first letters tell how. */
const HEARD = [
  '天一黑就失恋',
  '天天像敲木鱼',
  '半里外闻见饭',
  '夜里梦见射门',
  '听鸟不听老伴',
  '墙外天天下雨',
  '的确是狗遛他',
  '就爱半夜地震',
  '是全楼的闹钟',
  '我看他没睡过',
] as const;
/**
 * Distance between two lines of the book, equal to the size of the red first letters, so those
 * stand in a closed column that can be read downwards.
 */
const ROW = 34;
/**
 * Turns each line into two entries, the first character in large red letters and the rest in
 * smaller plain ones, 20 entries in all under first0 to first9 and rest0 to rest9. Taking a string
 * apart this way goes by whole characters. The first letters give 天天半夜听墙的就是我, the listener's
 * confession. The cards of the neighbours use the same lines by index, so reordering HEARD would
 * spoil the sentence and also hand people the wrong rumour.
 */
const book = Object.fromEntries(
  HEARD.flatMap(([first, ...rest], i) => {
    // Centres the lines on the page: 4.5 is the middle of the indexes 0 to 9, so the first line is
    // at 4.5 * 34 = 153 and the last at -153. Positions grow upwards here, hence the minus. With
    // another number of lines the 4.5 has to change too.
    const y = (4.5 - i) * ROW;
    return [
      [`first${i}`, words(first!, { letters: 34, color: '#e8304f' }, { at: [-88, y] })],
      [`rest${i}`, words(rest.join(''), { letters: 26 }, { at: [10, y] })],
    ];
  }),
);

/**
 * The cards decide between owners who would both seem likely. The tooth could be the boy's, but
 * his card says that his teeth have all grown in, while the old man's admits to half a set, so it
 * is his and the boy declines it by name. Such keys have to match the gift's name exactly. Ten
 * entries with two gifts each make the twenty of the title. In the finale the woman with the glue
 * is the culprit: the painter's line win2 goes with the hidden group after_win2, which holds the
 * written page, and her acts turn from anger to shock and then to shyness.
 */
export default rolePagesScene({
  id: 29109,
  name: '人物对号入座',
  title: '把二十样证据还给邻居',
  levelType: '真假',
  quotes: 'things',
  sounds: { works: { sound: 'done' } },
  loses: { at: 5, back: 'mistake' },
  besideIsFree: true,
  reach: 20,
  inPairs: true,
  inOneList: true,
  bubbles: {
    aunt: { at: [-245, 165], who: 'auntSk', mood: 'angry' },
    painter: { at: [245, 165], who: 'painterSk', tail: 'right' },
  },
  lines: {
    start: ['who1', '一栋楼十户，某些人是谁'],
    win: ['aunt', '十个全认了，散会'],
    win2: ['painter', '油漆没干，背面的字透出来了'],
    win3: ['aunt', '那什么，是墙太薄'],
  },
  pages: [
    {
      name: '阿飞',
      who: { role: 'man', hair: 'messy', color: 'black' },
      place: hall,
      card: { 家里: '一个人，没听众', 传闻: HEARD[0] },
      behind: notice(1),
      refuses: '我只在半夜响，这个不是我',
      declines: { 邻区听见的: '我半夜响，早上五点那个不是我' },
      gifts: [
        {
          name: '半夜断的',
          icon: 'wire',
          says: '半夜弹断的，断的也是我心',
          worn: { icon: 'draw:wire', at: 'handLeft' },
        },
        {
          name: '楼下送人的',
          icon: 'icon:guitar',
          says: '楼下说送人，原来扔这了',
          worn: { icon: 'guitar', at: 'chest', size: 170, dy: 40 },
        },
      ],
    },
    {
      name: '小美',
      who: { role: 'beauty', color: 'red' },
      place: hall,
      card: { 家里: '四十双鞋', 传闻: HEARD[1] },
      refuses: '这个配不了我的裙子',
      declines: { 藏人鞋里的: '我鞋里就掏出过这个，找狗去' },
      gifts: [
        {
          name: '会啄木的',
          icon: 'icon:high-heeled-shoe',
          says: '楼下说半夜有啄木鸟，是我',
          worn: { icon: 'high-heeled-shoe', at: 'handLeft' },
        },
        { name: '爱美的代价', icon: 'icon:adhesive-bandage', says: '美是要付出代价的', worn: { look: 'plaster' } },
      ],
    },
    {
      name: '大刘',
      who: { role: 'boss', wears: 'hoodie', color: 'orange' },
      place: hall,
      card: { 家里: '两箱减肥茶', 传闻: HEARD[2] },
      behind: notice(2),
      refuses: '我只吃别人点的，这个不是',
      declines: { 早饭兼晚饭: '泡到凌晨三点，谁打游戏忘了吃' },
      gifts: [
        {
          name: '不是他点的',
          icon: 'icon:takeout-box',
          says: '上面写着我爱吃的，就吃了',
          worn: { icon: 'takeout-box', at: 'handLeft' },
        },
        {
          name: '舔干净的',
          icon: 'icon:chopsticks',
          says: '证据都舔干净了，还认得出来',
          worn: { icon: 'chopsticks', at: 'handRight' },
        },
      ],
    },
    {
      name: '豆豆',
      who: { role: 'boy', color: 'red' },
      place: hall,
      card: { 家里: '牙刚换齐', 传闻: HEARD[3] },
      refuses: '不是我踢的，真不是',
      declines: { 一颗牙: '我的都长齐了，谁嗑瓜子嗑掉的', 掉三层楼的: '这个我可踢不动' },
      gifts: [
        { name: '当过球门的', icon: brokenWindow, says: '球自己想进去看看', lies: { at: [300, -270], size: 110 } },
        {
          name: '进错门的',
          icon: 'icon:soccer-ball',
          says: '它回来了，它什么都没说吧',
          worn: { icon: 'soccer-ball', at: 'handRight' },
        },
      ],
    },
    {
      name: '孙大爷',
      who: { role: 'oldMan' },
      place: yard,
      card: { 家里: '瓜子，半口牙', 传闻: HEARD[4] },
      refuses: '我这岁数，玩不动这个',
      gifts: [
        { name: '鸟都不吃的', icon: 'seeds', says: '我留着喂鸟，鸟没来', lies: { at: [-300, -290], size: 130 } },
        {
          name: '一颗牙',
          icon: 'icon:tooth',
          says: '难怪今天嗑得费劲',
          worn: { icon: 'tooth', at: 'handRight', size: 60 },
        },
      ],
    },
    {
      name: '花姐',
      who: { role: 'mother', hair: 'curly', color: 'pink' },
      place: yard,
      card: { 家里: '六十盆花', 传闻: HEARD[5] },
      refuses: '这个浇水也不会长',
      gifts: [
        {
          name: '楼下的雨',
          icon: 'wateringCan',
          says: '花渴了，楼下被子也渴了',
          worn: { icon: 'draw:wateringCan', at: 'handRight', size: 110 },
        },
        {
          name: '想搬家的',
          icon: 'icon:potted-plant',
          says: '它想搬到楼下住，我没拦住',
          worn: { icon: 'potted-plant', at: 'handLeft', size: 110 },
        },
      ],
    },
    {
      name: '老周',
      who: { role: 'father', color: 'green' },
      place: yard,
      card: { 家里: '老婆和大黄', 传闻: HEARD[6] },
      refuses: '大黄没啃过，不是我家的',
      gifts: [
        { name: '自由了的', icon: leash, says: '难怪大黄今天这么自由', worn: { icon: leash, at: 'handRight' } },
        { name: '藏人鞋里的', icon: 'icon:bone', says: '它藏在人家鞋里的', worn: { icon: 'bone', at: 'handLeft' } },
      ],
    },
    {
      name: '阿强',
      who: { role: 'athlete' },
      place: yard,
      card: { 家里: '一面大镜子', 传闻: HEARD[7] },
      refuses: '太轻了，我举不出感觉',
      declines: { 邻区听见的: '地震是我，广播不是我' },
      gifts: [
        {
          name: '掉三层楼的',
          icon: 'dumbbell',
          says: '就掉了一下，掉了三层楼',
          worn: { icon: 'draw:dumbbell', at: 'handRight', size: 120 },
        },
        { name: '楼上楼下的', icon: tiles, says: '这块我家的，那块楼下的', worn: { icon: tiles, at: 'handLeft' } },
      ],
    },
    {
      name: '王阿姨',
      who: { role: 'oldWoman', color: 'purple' },
      place: backdrop('park', 'evening'),
      card: { 家里: '三十个舞伴', 传闻: HEARD[8] },
      refuses: '这个跟不上节奏',
      gifts: [
        {
          name: '邻区听见的',
          icon: 'loudspeaker',
          says: '声音不大，隔壁小区听得清',
          lies: { at: [-318, -232], size: 100 },
        },
        {
          name: '五点就挥的',
          icon: 'icon:folding-hand-fan',
          says: '早上五点，该起床了嘛',
          worn: { icon: 'folding-hand-fan', at: 'handRight', size: 120 },
        },
      ],
    },
    {
      name: '小宇',
      who: { role: 'schoolboy', wears: 'hoodie', mood: 'sleepy' },
      place: backdrop('park', 'evening'),
      card: { 家里: '妈妈在敲门', 传闻: HEARD[9] },
      refuses: '别挡着，我在团战',
      gifts: [
        {
          name: '输了才飞的',
          icon: 'icon:computer-mouse',
          says: '输了才扔的，平时很稳重',
          worn: { icon: 'computer-mouse', at: 'handRight', size: 70 },
        },
        {
          name: '早饭兼晚饭',
          icon: 'cupNoodles',
          says: '这是早饭，也是昨天的晚饭',
          worn: { icon: 'draw:cupNoodles', at: 'handLeft' },
        },
      ],
    },
  ],
  finale: {
    hall: picture(hall),
    sheet: picture('sheet', { at: [15, 40], size: 160 }),
    sign: words('某些人\n注意点', { letters: 30, color: '#c0392b', lineHeight: 38 }, { at: [15, 45] }),
    wet: picture(tag, { at: [15, -112] }),
    wetText: words('油漆未干', { letters: 24, color: '#4a3558' }, { at: [15, -112] }),
    auntSk: figure(
      person('oldWoman', {
        color: 'red',
        mood: 'angry',
        slots: { glue: { icon: 'draw:glue', at: 'handLeft', size: 80 } },
        acts: {
          animation: { motion: 'point', mood: 'angry' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'still', mood: 'shy' },
        },
      }),
      { at: [-255, -345], scale: 0.9 },
    ),
    painterSk: figure(
      person('worker', {
        slots: { brush: { icon: 'paintbrush', at: 'handRight', size: 90 } },
        acts: { at_win2: { motion: 'point', mood: 'angry' } },
      }),
      { at: [255, -345], scale: 0.9 },
    ),
    after_win2: group({ page: picture(page), ...book }, { at: [0, -40], hidden: true }),
  },
});
