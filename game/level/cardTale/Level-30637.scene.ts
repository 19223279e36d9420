// She visits his family for the first time, and everybody tries her.
// Four give in, and the fifth is six years old and has her red envelope.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import { makeOverScene } from '../sceneScore/makeOver.scene.ts';
import { encounter, inHand } from './encounters.scene.ts';

/**
 * Shorthand for the slots, pictures and groups below that start out of sight. The stretching arm
 * and the touch area carry it as well, so neither is there before step five calls for it.
 */
const hidden = true;
/**
 * Both `nv` among the relatives and `nv2` in the street spread this, so that she arrives in the
 * dress she set out in. What differs, such as the gift in her hand, is added after the spread.
 */
const her = { hair: 'long', hairColor: 'brown', wears: 'sundress', color: 'yellow' } as const;
/**
 * The envelope in her hand belongs to the deed of step five, not to a card, and must appear as the
 * boy's own one goes. `at_yumao` is her one act for a card; for the others she has just the moods
 * of the `right` and `wrong` cues. `da` is kept for `win`.
 */
const nv = person('woman', {
  ...her,
  slots: {
    after_did5: { icon: 'red-envelope', at: 'handRight', size: 100, hidden },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'shy' },
    hao: { motion: 'handsOnHips', mood: 'smug' },
    huai: { motion: 'scared', mood: 'worried' },
    da: { motion: 'still', mood: 'smug' },
    at_yumao: { motion: 'give', mood: 'smug' },
  },
});
/**
 * Gums come first and teeth after them, because later shapes are painted over earlier ones. Six
 * teeth 15 wide at a pitch of 17 run from -50 to 50 and leave 6 of gum at either end, as the gums
 * reach from -56 to 56. The upper row ends at 0 and the lower begins at 4, which leaves the gap of
 * the bite.
 */
const dentures = drawing(
  () =>
    rect(-56, -40, 112, 34, '#ff9fb0', 16) +
    rect(-56, 10, 112, 34, '#ff9fb0', 16) +
    repeat(6, i => rect(-50 + i * 17, -24, 15, 24, '#ffffff', 5) + rect(-50 + i * 17, 4, 15, 24, '#ffffff', 5)),
);
/** Over his mouth. */
const strip = drawing(() => rect(-46, -18, 92, 36, '#e3c17c', 4) + rect(-46, -4, 92, 3, '#c9a45c'));
/** As long as it has to be. */
const arm = drawing(
  () => rect(0, 0, 100, 26, '#ffcfa8', 12),
  () => ({ x: 0, y: 0, width: 100, height: 26 }),
);

/**
 * The dentures are drawn for the card, but once he wears them they are the look `teeth`, not that
 * drawing. The tape is placed from the face, and `dy` 33 shifts it to the mouth; its size 92 is
 * the width it was drawn with. The meat on the bone is part of `scene1` and tied to no card.
 */
const grandpa = person('oldMan', {
  slots: {
    after_jiaya: { look: 'teeth', hidden },
    after_jiaobu: { icon: strip, at: 'face', size: 92, dy: 33, hidden },
    after_baizhou: inHand('draw:porridge'),
  },
  acts: {
    animation: { motion: 'eat', mood: 'sad' },
    at_jiaya: { motion: 'happy', mood: 'joy' },
    at_baizhou: { motion: 'no', mood: 'cry' },
    at_jiaobu: { motion: 'no', mood: 'angry' },
  },
});
/**
 * The lollipop is shifted from the face by `dy` 44 so that it sits at her mouth, since stopping
 * her talk is the point. With the seeds she plays `talk` again, the motion she began with, and
 * merely enjoys it more: that card changes her mood and not her behaviour.
 */
const aunt = person('oldWoman', {
  wears: 'evening',
  color: 'purple',
  slots: {
    after_maiyatang: { icon: 'lollipop', at: 'face', size: 70, dy: 44, hidden },
    after_qianbao: inHand('purse'),
    after_guazi: inHand('draw:seeds'),
  },
  acts: {
    animation: { motion: 'talk', mood: 'smug' },
    at_maiyatang: { motion: 'nod', mood: 'shocked' },
    at_qianbao: { motion: 'still', mood: 'disgusted' },
    at_guazi: { motion: 'talk', mood: 'joy' },
  },
});
/**
 * Each card has one slot and one act here. The noodles have a second part, the steam in `scene3`,
 * which bears the same name `after_paomian`; rename the card and both must follow, or the cup
 * comes without its steam.
 */
const uncle = person('boss', {
  hair: 'balding',
  slots: { after_paomian: inHand('draw:cupNoodles'), after_yu: inHand('fish'), after_caipu: inHand('open-book') },
  acts: {
    animation: { motion: 'crossArms', mood: 'bored' },
    at_paomian: { motion: 'eat', mood: 'love' },
    at_yu: { motion: 'shake', mood: 'shocked' },
    at_caipu: { motion: 'shake', mood: 'angry' },
  },
});
/**
 * The feather hangs on the neck, the spot his question forbids, and `dx` 34 moves it to the side.
 * It also sets its depth by `z`, which his other slots leave alone. He starts angry, and among his
 * card acts `at_yumao` alone brings joy.
 */
const father = person('father', {
  hair: 'short',
  hairColor: 'grey',
  wears: 'suit',
  color: 'black',
  slots: {
    after_yumao: { icon: 'feather', at: 'neck', size: 84, dx: 34, z: 90, hidden },
    after_jiaoqigao: inHand('draw:tube'),
    after_xiaohua: inHand('orange-book'),
  },
  acts: {
    animation: { motion: 'still', mood: 'angry' },
    at_yumao: { motion: 'laugh', mood: 'joy' },
    at_xiaohua: { motion: 'still', mood: 'bored' },
    at_jiaoqigao: { motion: 'stomp', mood: 'angry' },
  },
});
/**
 * `at_did5` hides `hong` while `after_did5` shows the envelope on her, so it is never in two hands
 * at once. The teddy goes into his free right hand, because he boasts of keeping both. `mama` and
 * `baba` need no slot: their cues bring a parent from x 620, outside a view 740 wide, to x 20.
 */
const brat = person('boy', {
  wears: 'playsuit',
  color: 'red',
  slots: {
    hong: { icon: 'red-envelope', at: 'handLeft', size: 90 },
    after_wanju: { icon: 'teddy-bear', at: 'handRight', size: 80, hidden },
  },
  acts: {
    animation: { motion: 'dance', mood: 'smug' },
    at_mama: { motion: 'jump', mood: 'joy' },
    at_baba: { motion: 'clap', mood: 'joy' },
    at_wanju: { motion: 'jump', mood: 'smug' },
    at_did5: { motion: 'cry', mood: 'cry', hides: ['hong'] },
  },
});

/**
 * No card solves step five. Its cue shows `touchArea`, and while a finger drags from there the
 * level class shows `shouRoot` and puts the hand under the finger. `gebo` and `hand` start at the
 * same point, and the arm's anchor `[0, 0.5]` makes it turn and grow from its left end. It is
 * drawn 100 wide, so a pull of 280 scales it by (280 + 20) / 100 = 3. `did5` removes the touch
 * area again. Since `loses` goes back by `step`, a revived player resumes at the step that was
 * lost and keeps the relatives already won over.
 */
export default makeOverScene({
  id: 30637,
  name: '第一次见家长',
  title: '搞定他家五个亲戚',
  loses: { at: 1, back: 'step' },
  levelType: '动脑',
  // The colon is the full-width one used in Chinese text, so a tip written with an ASCII colon
  // would not contain it. Step five is the one step with `tips` of its own, as its answer is a
  // gesture and not a card.
  errorTipOf: (_, tip) => corrected(tip, { after: '：' }),
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, 10], width: 740 },
  bubbles: {
    nv_talk: { at: [-190, 186] },
    qin_talk: {
      at: [200, 186],
      who: ['person1', 'person2', 'person3', 'person4', 'person5'],
      tail: 'right',
      voice: 'man',
    },
    jia_talk: { at: [60, 120], who: 'nv2' },
  },
  lines: {
    '10001': ['jia_talk', '我妈叮嘱，去他家手别伸太长'],
    win: ['qin_talk', '妈，姐姐的手会变长'],
    win2: ['nv_talk', '所以我妈叫我别伸太长'],
    lose: ['jia_talk', '这饭，我还是回家吃吧'],
  },
  steps: [
    {
      asks: ['qin_talk', '闺女，他们啃排骨，我光喝粥'],
      cards: {
        jiaya: ['假牙', dentures, '爷爷戴上，排骨归您'],
        baizhou: [
          '白粥',
          'porridge',
          [
            ['nv_talk', '软的，您慢慢喝'],
            ['qin_talk', '又是粥，你跟他们一伙的'],
          ],
        ],
        jiaobu: [
          '胶布',
          'tape',
          [
            ['nv_talk', '给您固定一下'],
            ['qin_talk', '唔，嘴张不开了'],
          ],
        ],
      },
    },
    {
      asks: ['qin_talk', '挣多少，生几个，我嘴停不下来'],
      cards: {
        maiyatang: ['麦芽糖', 'icon:lollipop', '姨，先吃块糖，粘牙那种'],
        qianbao: [
          '钱包',
          'icon:purse',
          [
            ['nv_talk', '您自己数'],
            ['qin_talk', '就这点，够生几个呀'],
          ],
        ],
        guazi: [
          '瓜子',
          'seeds',
          [
            ['nv_talk', '姨，嗑着歇歇嘴'],
            ['qin_talk', '一嗑瓜子，我能聊到天亮'],
          ],
        ],
      },
    },
    {
      asks: ['qin_talk', '做个热菜我尝尝，三分钟我就走'],
      cards: {
        paomian: ['泡面', 'cupNoodles', '三分钟正好，热的，冒着气呢'],
        yu: [
          '活鱼',
          'icon:fish',
          [
            ['nv_talk', '叔，红烧还是清蒸'],
            ['qin_talk', '它还在跟我握手呢，走了'],
          ],
        ],
        caipu: [
          '菜谱',
          'icon:open-book',
          [
            ['nv_talk', '第一步，先看目录'],
            ['qin_talk', '你翻完，我都到家了'],
          ],
        ],
      },
    },
    {
      asks: ['qin_talk', '啥笑话我都不笑，也别碰我脖子'],
      cards: {
        yumao: ['羽毛', 'icon:feather', '我手就伸一点，您脖子上有毛'],
        xiaohua: [
          '笑话书',
          'icon:orange-book',
          [
            ['nv_talk', '从前有个包子，饿了'],
            ['qin_talk', '把自己吃了，这书我写的'],
          ],
        ],
        jiaoqigao: [
          '脚气膏',
          'tube',
          [
            ['nv_talk', '您是脚不舒服吧'],
            ['qin_talk', '谁告诉你的，出去'],
          ],
        ],
      },
    },
    {
      asks: ['qin_talk', '红包归我了，你手没那么长'],
      tips: '按住女孩的手，拉长到红包上',
      cards: {
        mama: [
          '找他妈妈',
          'icon:woman',
          [
            ['nv_talk', '嫂子，您看他'],
            ['qin_talk', '我妈说，我还小'],
          ],
        ],
        baba: [
          '找他爸爸',
          'icon:man',
          [
            ['nv_talk', '哥，您管管'],
            ['qin_talk', '我爸说，他也小过'],
          ],
        ],
        wanju: [
          '玩具',
          'icon:teddy-bear',
          [
            ['nv_talk', '拿这个换'],
            ['qin_talk', '换啥呀，两个都归我'],
          ],
        ],
      },
      deed: ['够着了，对不起呀妈'],
    },
  ],
  cues: {
    ask: { nv: 'daiji' },
    right: { nv: 'hao' },
    wrong: { nv: 'huai' },
    '5': { touchArea: true },
    did5: { touchArea: false, nv: 'hao' },
    mama: { cj5_mama: { x: 20 } },
    baba: { cj5_baba: { x: 20 } },
    win: { nv: 'da' },
  },
  game: {
    scene1: encounter(1, ['kitchen'], grandpa, {
      paigu: picture('icon:meat-on-bone', { stands: [0, -48], size: 84 }),
    }),
    scene2: encounter(2, ['livingRoom'], aunt),
    scene3: encounter(3, ['livingRoom', 'evening'], uncle, {
      zhuo: picture('roundTable', { stands: [20, -330], size: 200 }),
      after_paomian: picture('steam', { at: [54, -92], size: 70, hidden }),
    }),
    scene4: encounter(4, ['room'], father, { chuang: picture('window', { at: [40, 130], size: 190 }) }),
    scene5: encounter(
      5,
      ['livingRoom', 'festive'],
      brat,
      {
        yizi: picture('sofa', { stands: [190, -300], size: 330 }),
        cj5_mama: figure(person('mother', { mood: 'worried' }), { at: [620, -330], scale: 0.9 }),
        cj5_baba: figure(person('father', { mood: 'happy' }), { at: [620, -330], scale: 0.9 }),
      },
      [210, -210],
    ),
    nv: figure(nv, { at: [-200, -400], scale: 0.96 }),
    shouRoot: group(
      {
        gebo: picture(shadowless(arm), { at: [-140, -195], anchor: [0, 0.5] }),
        hand: picture(shadowless('bigHand'), { at: [-140, -195], size: 90 }),
      },
      { hidden },
    ),
    scene0: group({
      men: picture(backdrop('street')),
      nv2: figure(
        person('woman', {
          ...her,
          slots: { li: { icon: 'wrapped-gift', at: 'handRight', size: 110 } },
          acts: { at_10001: { motion: 'happy', mood: 'happy' }, at_lose: { motion: 'shake', mood: 'cry' } },
        }),
        { at: [0, -400], scale: 1.05 },
      ),
    }),
  },
  boxes: {
    touchArea: group({ click: area([0, 0]) }, { at: [-190, -190], size: [260, 200], hidden }),
    /** The red envelope dances in it. */
    checkArea: area([225, 240], { at: [115, 0] }),
  },
});
