// His wife on the left and his mother on the right want him to say
// who is right. Compromises hurt one of them as well. In the end he can only keep the peace in two halves.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, hearts, picture, touched } from '../../../workshop/kit/index.ts';
import { half, PAIR, TALKS } from './replyDuel.scene.ts';

/**
 * Lets the entries below write { hidden } in short; the two halves stay out of sight until the man
 * splits.
 */
const hidden = true;
/**
 * The height at which wife, mother and whole man stand. All three read it, so one change moves
 * them together and nobody ends up on another floor.
 */
const FEET = -465;
/**
 * The whole man, on stage until the split hides him. A win needs that split first, so he has an
 * act for losing but none for winning. His own acts come after the spread of TALKS and override
 * entries of the same name.
 */
const he = person('man', {
  mood: 'worried',
  slots: { sweat: { look: 'sweat' } },
  acts: {
    ...TALKS,
    animation: { motion: 'lookAround', mood: 'worried' },
    while_right: { motion: 'happy', mood: 'joy' },
    while_wrong: { motion: 'scared', mood: 'scared' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * Both halves are cut from this one person, so they match in mood and act. They can still lose
 * after the first split, which is why at_lose is here too. Both acts keep 'still', as a moving
 * body would show that the two sides are separate figures. The shock at win2 fits the wife's line
 * that the two of them wash up, half each.
 */
const calm = person('man', {
  mood: 'happy',
  acts: { at_lose: { motion: 'still', mood: 'cry' }, at_win2: { motion: 'still', mood: 'shocked' } },
});
/** The one he didn't side with has the last word. */
const MOTHER = ['ma_talk', '娶了媳妇忘了娘，三十年白养了'] as const;
/**
 * The wife's answer when he stands with his mother, just as MOTHER answers when he stands with his
 * wife. Between them they close both replies of the last step.
 */
const WIFE = ['qi_talk', '行，那你以后跟你妈过'] as const;

/** Both swim better than he does. */
const MEDAL = { pai: { icon: 'icon:sports-medal', at: 'chest', size: 62, dy: 16 } } as const;

/**
 * In the first six steps the first reply has no retort and gets him through; the second offends
 * the mother, the third the wife. Three layers of clothes, between her two and the mother's five,
 * is 1 from two but 2 from five, so the mother objects; four turns that round. The last step has
 * no good reply, only the deed of swiping both boxes. These are 90 wide with centres 92 apart, so
 * they never overlap. The lines zuo_box and you_box must keep the names of the boxes, since the
 * level builds those names when a half speaks.
 */
export default conversation({
  id: 26733,
  name: '左右不是人',
  title: '一句话哄好两个人',
  sounds: { once_win: { sound: 'zip' } },
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    qi_talk: { at: [-240, 120] },
    nan_talk: { at: [0, 135], who: ['nan', 'half-1'] },
    wifes_half: { at: [-110, 135], who: 'half-1' },
    mothers_half: { at: [110, 135], who: 'half1' },
    ma_talk: { at: [240, 90], tail: 'right' },
  },
  asks: 'qi_talk',
  replies: 'nan_talk',
  lines: {
    page: ['', '左边是老婆，右边是亲妈，稳住'],
    lose: ['nan_talk', '完了，两边都不给我饭吃'],
    win: ['ma_talk', '走，闺女，妈带你买衣服去'],
    win2: ['qi_talk', '老公，你俩把碗洗了，一人一半'],
    zuo_box: ['wifes_half', '这半个归老婆'],
    you_box: ['mothers_half', '这半个归亲妈'],
  },
  faces: { '701_1': 'angry' },
  steps: [
    {
      asks: '老公，妈炖的汤咸不咸',
      also: ['ma_talk', '说，咸不咸'],
      replies: [
        ['下饭', '下饭，老婆这锅饭不够吃了'],
        ['水放少了', '不咸，就是水少了点', ['ma_talk', '水是我放的，怪我呗']],
        ['再尝尝', '你再尝尝，就不咸了', ['qi_talk', '怪我舌头呗']],
      ],
    },
    {
      asks: '我买的沙发，妈说硬',
      also: ['ma_talk', '本来就硬，屁股都坐平了'],
      replies: [
        ['加个垫子', '妈绣的这个垫子，就配它'],
        ['多坐坐', '多坐坐就软了', ['ma_talk', '我都坐平了，它也没软']],
        ['换一个', '那咱换一个', ['qi_talk', '我挑了半年，你说换就换']],
      ],
    },
    {
      asks: '孩子该穿几件，我说两件',
      also: ['ma_talk', '五件，我说五件'],
      replies: [
        ['背三件', '穿两件，书包里再背三件'],
        ['折中，三件', '折个中，穿三件', ['ma_talk', '三件离两件近，你向着她']],
        ['折中，四件', '折个中，穿四件', ['qi_talk', '四件离五件近，你向着妈']],
      ],
    },
    {
      asks: '过年回我家，还是回你家',
      also: ['ma_talk', '对，你说，回哪'],
      replies: [
        ['接到一起', '把丈母娘接来，你们正好打麻将'],
        ['先去她家', '一家三天，先去老婆家', ['ma_talk', '年夜饭就一顿，你给了她家']],
        ['先回我家', '一家三天，先回我家', ['qi_talk', '年夜饭就一顿，你给了你妈']],
      ],
    },
    {
      asks: '你说，我俩谁做饭好吃',
      also: ['ma_talk', '想好了再说，盛饭的是我'],
      replies: [
        ['我最难吃', '我做的最难吃，所以我来洗碗'],
        ['外卖好吃', '都辛苦，以后咱叫外卖', ['ma_talk', '那我这锅铲，给你挠背吧']],
        ['一样好吃', '一样好吃', ['qi_talk', '一样，那我烹饪班白上了']],
      ],
    },
    {
      asks: '我和妈都掉水里了，你先救谁',
      also: ['ma_talk', '对，先救谁'],
      replies: [
        ['你们救我', '你俩都有游泳奖牌，快救我'],
        ['抽签', '那我抽签', ['ma_talk', '养你三十年，你抽签']],
        ['一手一个', '我一手拉一个', ['qi_talk', '我要右手，左手你没劲']],
      ],
    },
    {
      asks: '站我这边来',
      also: ['ma_talk', '你还能劈成两半呀'],
      replies: [
        ['站老婆那边', '那我站老婆这边', MOTHER],
        ['站妈妈那边', '那我站妈这边', WIFE],
      ],
      deed: true,
      tips: '左滑男人的左半边，|右滑男人的右半边',
    },
  ],
  room: { kitchen: picture(backdrop('livingRoom', 'evening')) },
  game: {
    hearts: hearts(1),
    qi: figure(
      person('woman', {
        wears: 'blouseAndSkirt',
        hair: 'bob',
        slots: MEDAL,
        acts: {
          ...TALKS,
          while_right: { motion: 'nod', mood: 'joy' },
          while_wrong: { motion: 'angry', mood: 'angry' },
          at_lose: { motion: 'crossArms', mood: 'angry' },
        },
      }),
      { at: [-250, FEET], scale: 0.96 },
    ),
    ma: figure(
      person('oldWoman', {
        wears: 'cardigan',
        slots: { ...MEDAL, dian: { icon: 'draw:pillow', at: 'handLeft', size: 84, dx: 24 } },
        acts: {
          ...TALKS,
          while_right: { motion: 'nod', mood: 'joy' },
          while_wrong: { motion: 'angry', mood: 'angry' },
          at_lose: { motion: 'crossArms', mood: 'angry' },
        },
      }),
      { at: [240, FEET], scale: [-0.98, 0.98] },
    ),
    nan: figure(he, { at: [0, FEET] }),
    zuo: half(calm, -1, { hidden }),
    you: half(calm, 1, { hidden }),
    zuo_box: touched([90, 440], { at: [-46, -230] }),
    you_box: touched([90, 440], { at: [46, -230] }),
  },
});
