// Ten lovers of the old legends, two on a page. Everybody has labelled his own luggage, so whoever writes of his mother-in-law
// is a husband, whatever lies on the card. One lady never marries hers: she cuts the thread, and now he is tied to the matchmaker.

import { rect, repeat } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { onCloth, rolePagesScene } from './rolePages.scene.ts';

/**
 * Background of the first couple. The entries run in pairs, so both the first and the second take
 * this constant, and a change here reaches husband and wife together. What lies on the ground
 * follows the same pairing: the first of a pair has it at a negative x, as the ox at -285, and the
 * second at a positive x, as the bird at 290.
 */
const river = backdrop('meadow', 'night');
/**
 * Used by the third and fourth entries. The planks of the pier are not part of it: they are a
 * picture of their own, added under behind in the husband's entry alone. Without it the pair would
 * be standing on the lake.
 */
const lake = backdrop('lake');
/**
 * Shared by the fifth and sixth entries. Their gifts show how the labels work: the sun is marked
 * as left by a 相公, a word for a husband, so it is hers although he is the archer, and the moon
 * cake for a 娘子 is his.
 */
const moon = backdrop('cliff', 'night');
/**
 * Place of the last couple, whose cards don't name each other. In the first four couples each 配偶
 * line holds the partner's name, but here it says 差点有 and 坚决没有, so the shared place and the
 * wording of the labels have to do that work.
 */
const village = backdrop('village');
/** The two don't stand on the water. */
const pier = drawing(
  () => rect(0, 0, 750, 200, '#a9713f') + repeat(10, i => rect(i * 75, 0, 70, 190, '#c48d5a')),
  () => ({ x: 0, y: 0, width: 750, height: 200 }),
);
/**
 * Shared by the two classmates. Both are dressed as scholars with plain gifts such as books and
 * glasses, so their declines matter: she turns down both of his by name, and he turns down her
 * butterfly.
 */
const school = backdrop('ancientStreet');
/** Like those that all the others have. */
const card = drawing(() => rect(-113, -62, 226, 124, '#b98a5a', 12) + rect(-107, -56, 214, 112, '#fff6e3', 9));
/**
 * Style of the two lower lines on the matchmaker's own card, which copies the 配偶 and 身份 lines of
 * the other cards. The face of the card is 214 wide and each line gets a box of 204, which leaves
 * 5 at either side. The longer line has 8 characters, about 8 * 23 = 184, so it fits. The lines
 * stand at -6 and -36, 30 apart with boxes 28 high, so larger letters need both numbers looked at
 * again.
 */
const row = { letters: 23, color: '#4a3558' } as const;
/**
 * Worn both as a gift in the ninth entry and by the suitor in the finale, so he looks the same in
 * both. The finale puts it into slots by shorthand, which makes the name of this constant the name
 * of the slot: renaming one renames the other.
 */
const nose = { icon: 'pig-nose', at: 'face', size: 62, dy: 14 } as const;

/**
 * Names tie the parts together, so rename them in step. A key in declines is the exact name of a
 * gift from another entry: 捣药的, turned down by the first man, is the rabbit of the sixth. A line
 * names its bubble, the bubble's who names a figure in the finale, and at_win2 or after_win2
 * repeats the key of a line. The bride and the suitor start hidden in after_win2, the new card in
 * after_win3. Each gift has either worn or lies, and two worn by one person take different places
 * on the body. The 5 in loses is also the count the losing play passes.
 */
export default rolePagesScene({
  id: 28886,
  name: '匹配角色形象',
  title: '匹配角色形象',
  levelType: '动脑',
  quotes: 'things',
  sounds: { works: { sound: 'done' } },
  loses: { at: 5, back: 'mistake' },
  besideIsFree: true,
  reach: 20,
  inPairs: true,
  inOneList: true,
  bubbles: {
    yuelao: { at: [-205, 190], who: 'oldSk' },
    bride: { at: [255, 130], who: 'brideSk', tail: 'right' },
    suitor: { at: [30, 110], who: 'suitorSk', voice: 'monster' },
  },
  lines: {
    start: ['who1', '行李混了，牌子是各人自己写的'],
    win: ['yuelao', '五对配齐了，咦，这根咋断了'],
    win2: ['bride', '喜字没剪，先剪了它'],
    win3: ['suitor', '那现在是您牵着我，管饭不'],
  },
  pages: [
    {
      name: '牛郎',
      who: { role: 'farmer', wears: 'rags', hair: 'topknot' },
      place: river,
      card: { 配偶: '织女', 身份: '媒人有四条腿' },
      refuses: '我家的事，都是牲口说了算',
      declines: { 捣药的: '四条腿没错，可它只会捣药', 相公踩的: '我哪来的相公' },
      gifts: [
        { name: '会说媒的', icon: 'icon:ox', says: '媒人来了，给它添把草', lies: { at: [-285, -240], size: 150 } },
        {
          name: '丈母娘的',
          icon: 'hairpin',
          says: '她拿这个一划，划出一条河',
          worn: { icon: 'draw:hairpin', at: 'handRight', size: 100 },
        },
      ],
    },
    {
      name: '织女',
      who: { role: 'consort', color: 'sky' },
      place: river,
      card: { 配偶: '牛郎', 身份: '晚霞是她做的' },
      refuses: '这个织不进云彩里',
      declines: { 他先变的: '翅膀太小，驮不动我过桥', 丈母娘的: '丈母娘？我管她叫妈' },
      gifts: [
        {
          name: '掉色的晚霞',
          icon: drawProp('wool', { color: 'red' }),
          says: '昨天掉色，全村的鸡都染红了',
          worn: { icon: 'draw:wool', color: 'red', at: 'handLeft' },
        },
        {
          name: '相公踩的',
          icon: 'icon:blackbird',
          says: '一年就踩一回，它还喊疼',
          lies: { at: [290, -275], size: 110 },
        },
      ],
    },
    {
      name: '许仙',
      who: { role: 'scholar', color: 'sky', slots: { wet: { look: 'wet' } } },
      place: lake,
      card: { 配偶: '白娘子', 身份: '下雨捡到媳妇' },
      behind: { qiao: picture(pier, { at: [0, -390] }) },
      refuses: '下雨那天，我没带这个',
      declines: { 相公借的: '我给谁当娘子去' },
      gifts: [
        {
          name: '小姨子的',
          icon: onCloth(byItself({ look: 'scarf', color: 'green' })),
          says: '小姨子借我的，摸着滑溜溜',
          worn: { look: 'scarf', color: 'green' },
        },
        {
          name: '熬给娘子的',
          icon: 'icon:amphora',
          says: '我娘子说她不爱喝雄黄',
          worn: { icon: 'amphora', at: 'handLeft' },
        },
      ],
    },
    {
      name: '白娘子',
      who: { role: 'consort', color: 'white' },
      place: lake,
      card: { 配偶: '许仙', 身份: '端午不敢喝酒' },
      refuses: '这个，跟我不是一类',
      declines: { 熬给娘子的: '相公熬的，我可不敢喝', 小姨子的: '小姨子？那是我妹妹' },
      gifts: [
        {
          name: '酒后露馅的',
          icon: drawProp('snakeTail', { color: '#a9bbdc' }),
          says: '嘘，相公还不知道',
          lies: { at: [275, -270], size: 130 },
        },
        {
          name: '相公借的',
          icon: 'icon:umbrella',
          says: '借的时候，就没打算还',
          worn: { icon: 'umbrella', at: 'handLeft', size: 170 },
        },
      ],
    },
    {
      name: '后羿',
      who: { role: 'man', wears: 'scholar', color: 'brown', hair: 'topknot' },
      place: moon,
      card: { 配偶: '嫦娥', 身份: '嫌天上太亮' },
      refuses: '天还那么亮，这个关不了灯',
      declines: { 相公留的灯: '相公就是我，我给自己留啥' },
      gifts: [
        {
          name: '关灯用的',
          icon: 'icon:bow-and-arrow',
          says: '十发九中，留一个晒被子',
          worn: { icon: 'bow-and-arrow', at: 'handRight', size: 130 },
        },
        {
          name: '娘子爱吃的',
          icon: 'icon:moon-cake',
          not: '灯关好了，该给她备点吃的',
          says: '年年摆着等她，馅都等硬了',
          worn: { icon: 'moon-cake', at: 'handLeft' },
        },
      ],
    },
    {
      name: '嫦娥',
      who: { role: 'consort', color: 'yellow' },
      place: moon,
      card: { 配偶: '后羿', 身份: '吃错药飘走的' },
      refuses: '我那儿又冷又黑，这个不管用',
      declines: { 娘子爱吃的: '爱吃的是我，这字不是我写的' },
      gifts: [
        { name: '捣药的', icon: 'icon:rabbit', says: '别捣药了，过来暖脚', lies: { at: [290, -270], size: 120 } },
        {
          name: '相公留的灯',
          icon: 'icon:sun',
          says: '十个就留一个，我家晚上全靠它',
          worn: { icon: 'sun', at: 'handLeft', size: 110 },
        },
      ],
    },
    {
      name: '梁山伯',
      who: { role: 'scholar', color: 'green' },
      place: school,
      card: { 配偶: '祝英台', 身份: '同桌三年没看清' },
      refuses: '我看书看黑板，就是没看同桌',
      declines: { 他先变的: '先变的是我，哪来得及写字' },
      gifts: [
        {
          name: '看了三年的',
          icon: 'icon:books',
          says: '同桌三年，我只看黑板',
          worn: { icon: 'books', at: 'handLeft' },
        },
        {
          name: '早戴早娶的',
          icon: onCloth(byItself({ look: 'glasses' })),
          says: '祝兄，你怎么是姑娘',
          worn: { look: 'glasses' },
        },
      ],
    },
    {
      name: '祝英台',
      who: { role: 'woman', wears: 'scholar', color: 'pink', hair: 'topknot' },
      place: school,
      card: { 配偶: '梁山伯', 身份: '假装是男的' },
      refuses: '带这个就露馅了',
      declines: { 早戴早娶的: '给他戴，他就看清我了', 看了三年的: '那三年我光看他了，没看书' },
      gifts: [
        { name: '骗同桌的', icon: 'moustache', says: '三年了，就他信', worn: { look: 'moustache' } },
        {
          name: '他先变的',
          icon: 'icon:butterfly',
          says: '下辈子带翅膀，不用赶路',
          lies: { at: [300, 60], size: 110 },
        },
      ],
    },
    {
      name: '猪八戒',
      who: { role: 'boss', wears: 'rags', hair: 'none' },
      voice: 'monster',
      place: village,
      card: { 配偶: '差点有', 身份: '天蓬元帅' },
      refuses: '这不是俺老猪的，拿走',
      declines: { 剪喜字的: '给我娘子，让她多剪几个喜字', 那谁落下的: '那谁是谁，反正不是我' },
      gifts: [
        {
          name: '一戴就饿',
          icon: 'icon:pig-nose',
          says: '鼻子到位，谁家开饭了',
          worn: nose,
        },
        {
          name: '娘子迎我的',
          icon: 'icon:broom',
          says: '迎了我三下，头现在还响',
          worn: { icon: 'broom', at: 'handRight', size: 190 },
        },
      ],
    },
    {
      name: '高小姐',
      who: {
        role: 'woman',
        wears: 'palace',
        color: 'red',
        hair: 'bun',
      },
      place: village,
      card: { 配偶: '坚决没有', 身份: '高老庄千金' },
      refuses: '拿走，我爹又给我收彩礼了',
      declines: { 娘子迎我的: '谁是他娘子，让他自己留着' },
      gifts: [
        {
          name: '剪喜字的',
          icon: 'icon:scissors',
          says: '正好，我有根线要剪',
          worn: { icon: 'scissors', at: 'handRight', size: 90 },
        },
        {
          name: '那谁落下的',
          icon: 'rake',
          says: '他跑得急，耙子都不要了',
          worn: { icon: 'draw:rake', at: 'handLeft', size: 210, grip: [0.25, 0.75] },
        },
      ],
    },
  ],
  finale: {
    sky: picture(backdrop('heaven')),
    oldSk: figure(
      person('oldMan', {
        wears: 'scholar',
        color: 'red',
        mood: 'happy',
        slots: { line: { icon: 'draw:wool', at: 'handRight', size: 120, color: 'red' }, beard: { look: 'longBeard' } },
        acts: {
          animation: { motion: 'wave', mood: 'happy' },
          at_win: { motion: 'still', mood: 'worried' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'scared', mood: 'scared' },
        },
      }),
      { at: [-205, -345], scale: 1.05 },
    ),
    after_win2: group(
      {
        brideSk: figure(
          person('woman', {
            wears: 'palace',
            color: 'red',
            hair: 'bun',
            mood: 'smug',
            slots: { snip: { icon: 'scissors', at: 'handRight', size: 100 } },
            acts: { animation: 'handsOnHips' },
          }),
          { at: [255, -345], scale: 0.92 },
        ),
        // He still holds his end of it, and the matchmaker the other one.
        suitorSk: figure(
          person('boss', {
            wears: 'rags',
            hair: 'none',
            mood: 'hungry',
            slots: { nose, end: { icon: 'draw:wool', at: 'handLeft', size: 100, color: 'red' } },
            acts: { animation: 'wave', at_win3: { motion: 'happy', mood: 'love' } },
          }),
          { at: [30, -345], scale: 0.88 },
        ),
      },
      { hidden: true },
    ),
    after_win3: group(
      {
        card: picture(card),
        name: words('月老', { letters: 30, color: '#8a2f4a' }, { at: [0, 32] }),
        spouse: words('配偶：猪八戒', row, { at: [0, -6], size: [204, 28] }),
        known: words('身份：牵线忘松手', row, { at: [0, -36], size: [204, 28] }),
      },
      { at: [-205, -394], hidden: true },
    ),
  },
});
