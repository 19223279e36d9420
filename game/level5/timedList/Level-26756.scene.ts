// A consort needs 24 costumes for her plans, and the emperor needs the one that was washed with her red dress.
// That was no accident: what her plans read together is how much pink cloth she has in store.

import { drawProp, outfit, type PropName } from '../../../art/index.ts';
import { type Art, backdrop, collage, picture } from '../../../workshop/kit/index.ts';
import { chart } from './chart.scene.ts';

/** A robe, and beside it what its owner carries. */
const withThing = (robe: Art, thing: PropName, size = 80): Art => collage([robe, 0, 0, 150], [thing, 58, -24, size]);
/**
 * The dragon comes second, so it lies on the robe and not behind it. The card and the finale share
 * this picture, and a change of its pink shows in both.
 */
const DRAGON_ROBE = collage([outfit('emperor', { color: '#ff9ec2' }), 0, 0, 150], ['icon:dragon', 0, 6, 44]);
/**
 * The place in this list is the number in vain, counted from 1: place1 and item20 are the plan of
 * 黑衣裳 and the robe 捕快服. Five entries use the scholar's outfit, so colour and the thing carried
 * must keep them apart. The third column is what the player matches by, and its wording is bound
 * as well: the letters of reads stand in it in order, 粉 in the second plan, 布 in the sixth, 我 in
 * the eighth, up to 匹 in the twentieth.
 */
const ROBES: readonly (readonly [name: string, robe: Art, plan: string, says?: string])[] = [
  ['黑衣裳', outfit('burglar', { color: 'black' }), '半夜翻墙', '娘娘说，她从不半夜翻墙'],
  ['白衣裳', outfit('evening', { color: 'white' }), '扑点粉去吓人', '上回吓跑的，是来送点心的'],
  ['盔甲', drawProp('armour'), '找贵妃吵架', '骂不过，起码扛得住'],
  ['大袖子', outfit('palace', { color: 'orange' }), '宴席上藏点心', '左边能装六只鸡腿，右边装汤'],
  ['睡衣', outfit('pyjamas'), '装病不请安', '太医来过，说病得挺香'],
  ['破衣裳', outfit('rags'), '哭着跟皇上要布', '这补丁，还是请人绣的'],
  ['太监服', withThing(outfit('scholar', { color: 'navy' }), 'whisk', 90), '溜出宫逛街', '侍卫喊她公公，她还应了'],
  ['绿裙子', outfit('sundress', { color: 'green' }), '草里谁找得到我', '找了三天，她在树上睡着了'],
  ['厨师服', outfit('chef'), '去御膳房囤夜宵', '进去一刻钟，胖了两斤'],
  ['宫女服', outfit('maid'), '替人领了晚饭', '领了八份，没一份送到'],
  ['官服', collage([outfit('scholar', { color: 'wine' }), 0, -10, 140], ['gauzeHat', 0, 74, 84]), '上朝听八卦'],
  ['雨衣', outfit('raincoat'), '雨越大越好偷'],
  ['舞衣', outfit('princess', { color: 'pink' }), '给皇上跳舞', '皇上睡着了，她吃了皇上的果盘'],
  ['鱼尾裙', outfit('mermaid'), '池子里当鱼'],
  ['囚服', outfit('prisoner'), '跟皇上认错', '自己把自己关进去，省事'],
  ['背带裤', outfit('overalls'), '自己修屋顶'],
  ['红棉袄', outfit('downJacket', { color: 'red' }), '讨一百个红包'],
  [
    '学生装',
    withThing(outfit('scholar', { color: 'sky' }), 'icon:scroll', 60),
    '替太子去考试',
    '考了倒数第二，太子很感动',
  ],
  ['大夫袍', withThing(outfit('scholar', { color: 'green' }), 'gourd', 70), '给自己开补药'],
  [
    '捕快服',
    withThing(outfit('scholar', { color: 'black' }), 'sword', 120),
    '查宫里丢的布匹',
    '查到最后，查到自己库房',
  ],
  ['短裤', drawProp('shorts', { color: '#22a7a0' }), '池子里摸鱼'],
  ['毛衣', outfit('cardigan', { color: 'wine' }), '冷宫里自己织的'],
  ['红裙子', outfit('wedding', { color: 'red' }), '皇上来了才穿', '这件掉色，娘娘说掉得正好'],
  ['龙袍', DRAGON_ROBE, '皇上等着穿', '朕的龙袍，咋是粉的'],
];

/**
 * Twenty-four robes in six columns fill four rows with no gap. The cards' size of 150 is the size
 * of the robes in the collages, so both kinds come out alike. A robe without says gets no such key
 * at all, because spreading undefined adds nothing. The jokes in vain are written for a certain
 * robe on a certain plan, so place21 with item14 and place14 with item21 have to be kept as a pair
 * when either garment changes.
 */
export default chart({
  id: 26756,
  name: '后宫衣橱大乱',
  title: '理好娘娘的衣橱',
  levelType: '搞笑',
  teller: 'woman',
  bubbles: {},
  lines: {
    start: ['', '快收拾，皇上来拿龙袍了'],
    win: ['', '臣妾手滑，跟红裙子一块洗了'],
    win2: ['', '传旨，明天上朝都穿粉的'],
    win3: ['', '皇上，臣妾这儿正好有布'],
  },
  vain: {
    place1: { item20: ['', '穿这身翻墙，自己抓自己'] },
    place6: { item15: ['', '穿这个去要，给的是铁链'] },
    place9: { item10: ['', '宫女进去，只能端别人的'] },
    place10: { item9: ['', '厨子来领饭，不打自招'] },
    place13: { item23: ['', '跳出汗会掉色，先留着'] },
    place14: { item21: ['', '露着两条腿，谁家的鱼'] },
    place15: { item6: ['', '穿这个认错，皇上当场赏银子'] },
    place17: { item22: ['', '袖口太紧，一个都塞不下'] },
    place21: { item14: ['', '穿这个下去，被摸的是她'] },
    place22: { item17: ['', '针脚太好，不像她织的'] },
    place24: { brought: ['', '皇上穿这个上朝，没人敢抬头'] },
    else: ['', '先看娘娘要去干啥'],
    brought: ['', '娘娘穿这个去，会露馅'],
  },
  around: { palace: picture(backdrop('palace')) },
  headline: '《半饱宫》娘娘的衣橱',
  reads: '粉布我囤了八百匹',
  sheet: ['#f8e7d0', '#a8683a'],
  columns: 6,
  cell: [190, 236],
  cards: ROBES.map(([name, icon, hint, says]) => ({
    name,
    icon,
    hint,
    shape: true as const,
    size: 150,
    ...(says && { says }),
  })),
  finale: [DRAGON_ROBE, '粉布，一两银子一尺'],
});
