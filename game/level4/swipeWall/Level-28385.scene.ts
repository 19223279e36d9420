// A woman dresses for a duel with a monkey demon, and only wants to be able to move. He can change
// into anything, and she is hungry.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, fullLength, group, picture, window } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';
import { corrected } from '../../stagecraft/tipWords.ts';

/**
 * The same values draw the picture on the wall and, spread into the slot, the top that she wears,
 * so a change here alters both together. Short sleeves fit what the first step asks for: arms that
 * can swing.
 */
const CLOTH = { color: '#c49a66', neck: 'v', trim: '#8a6242', sleeve: 'short' } as const;
/**
 * The wrong answer to the first step. With `ease` at 0, against 5 for her cream trousers, it
 * clings, and choosing it is one of the two ways into the `tight` ending.
 */
const SHAPER = { color: 'pink', sleeve: 'none', neck: 'strap', ease: 0 } as const;
/**
 * Shared by the wall picture and the worn skirt, as with the top. It is the right answer to the
 * second step, which asks for room to kick.
 */
const KILT = { color: 'brown', length: 0.5, flare: 16 } as const;
/**
 * The counterpart of the tight top for the second step, again with no ease. It leads to the same
 * `tight` ending, listed under `lostWith` as `2_2`.
 */
const TIGHTS = { color: 'black', ease: 0 } as const;

/**
 * She wears `nothing` of the ready-made clothes because her top and trousers are slots of their
 * own: the first step hides `yifu` and the second `kuzi`, so the old piece goes when the new one
 * comes. Rename a slot and those `hides` must follow. The acts take their names from the lines, so
 * `at_won_3` gives her shocked face while `won_3` is spoken.
 */
const heroine = person('woman', {
  hair: 'long',
  hairColor: 'black',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    kuzi: { wear: 'trousers', color: 'cream', ease: 5 },
    yifu: { wear: 'top', color: 'cream', sleeve: 'long', loose: 0.6 },
  },
  acts: {
    at_start: { motion: 'kick', mood: 'smug' },
    at_won: { motion: 'crossArms', mood: 'bored' },
    at_won_2: { motion: 'point', mood: 'smug' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_won_4: { motion: 'give', mood: 'hungry' },
    at_lost: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'handsOnHips', mood: 'smug' },
    at_tight_2: { motion: 'wipe', mood: 'worried' },
  },
});
/**
 * One drawing serves twice in the last step, as the picture on the wall and, at size 330, as the
 * helper who stands beside her.
 */
const birdman = person('man', { wears: 'shorts', color: 'red', slots: { chi: { look: 'wings', color: 'brown' } } });
/**
 * The camera is in his hand from the start but hidden, and the two lost acts bring it out through
 * `shows`. The demon inside the photo starts in `at_lost`, so he holds it there as well.
 */
const demon = animal('monkey', {
  mood: 'smug',
  slots: {
    clothes: { wear: 'emperor', color: 'purple' },
    guan: { icon: 'crown', at: 'head', size: 100 },
    shouji: { icon: 'camera', at: 'handRight', size: 90, hidden: true },
  },
  acts: {
    at_won: { motion: 'handsOnHips', mood: 'smug' },
    at_won_2: { motion: 'jump', mood: 'joy' },
    at_lost: { motion: 'wave', mood: 'love', shows: ['shouji'] },
    at_lost_2: { motion: 'still', mood: 'love', shows: ['shouji'] },
  },
});

/**
 * Six steps are answered by `left` and the seventh by `third`, which matches the play's six
 * `first` and one `carry`; a step added or moved here needs the same change there. The names in
 * `s2` pair up: `before_won_3` gives way to `after_won_3`, so the demon becomes a banana at
 * `won_3`, and his bubble names both to have a speaker either way. The photo is 510 by 530 on
 * paper of 560 by 640, which leaves 50 across and 110 down for the white border.
 */
export default dressUpScene({
  id: 28385,
  name: '女侠穿啥去打架',
  title: '穿得能打，去斗猴妖',
  levelType: '变美',
  view: {
    at: [0, -150],
    width: 720,
    of: {
      forest0: picture(backdrop('forest')),
      nv0: figure(heroine, { at: [-150, -560] }),
      hou0: figure(demon, { at: [150, -560], scale: 1.3 }),
    },
  },
  bubbles: {
    nv_talk: { at: [0, 0] },
    nv_talk2: { at: [-170, 20], who: 'jiesuan_nv' },
    hou_talk: { at: [190, 20], who: ['after_won_3', 'before_won_3'], tail: 'right', voice: 'monster', mood: 'happy' },
  },
  // Hands the step on beside the tip, since `corrected` takes it as a named option and not as a
  // second plain argument.
  mistake: (tip, step) => corrected(tip, { step }),
  speaks: 'nv_talk',
  shuffles: true,
  endsEarly: true,
  isSilent: true,
  puffs: 'never',
  tool: { what: 'icon:hammer', at: [-290, -450], works: 'hit' },
  sounds: { work_hit: { sound: 'hammer' } },
  lostWith: { tight: ['1_2', '2_2'] },
  copies: ['jiesuan_nv', 'paizhao_nv'],
  lines: {
    start: ['nv_talk', '明早斗猴妖，穿啥才抬得动腿'],
    won: ['hou_talk', '俺会七十二变，你打不着'],
    won_2: ['nv_talk2', '吹吧，变一个我看看'],
    won_3: ['hou_talk', '怎么样，像不像'],
    won_4: ['nv_talk2', '真像，早饭还没吃呢'],
    lost: ['hou_talk', '女侠这身真好看，合个影'],
    lost_2: ['nv_talk2', '行，拍完再打'],
    tight_2: ['nv_talk2', '等会再打，我喘不上气'],
    lost_3: ['', '', 1.5],
  },
  steps: [
    {
      asks: '上身要抡得开胳膊',
      hides: ['yifu'],
      left: ['粗布短褂', outfit('top', CLOTH), '', { wear: 'top', ...CLOTH }],
      right: ['塑身衣', outfit('top', SHAPER), '', { wear: 'top', ...SHAPER }],
      answer: 'left',
    },
    {
      asks: '下身要踢得起腿',
      hides: ['kuzi'],
      left: ['粗布裙', outfit('skirt', KILT), '', { wear: 'skirt', ...KILT }],
      right: ['塑身裤', outfit('trousers', TIGHTS), '', { wear: 'trousers', ...TIGHTS }],
      answer: 'left',
    },
    {
      asks: '脚上越轻，越追得上猴子',
      hides: ['shoes'],
      left: ['草鞋', drawProp('flipFlops', { color: '#d9b25c' }), '', { shoes: 'slippers', color: '#d9b25c' }],
      right: ['长靴', 'alone', '', { shoes: 'boots', color: 'black' }],
      answer: 'left',
    },
    {
      asks: '头发别糊脸，眼睛得露着',
      hides: ['hair'],
      left: ['发髻', 'head', '', { hair: 'bun', color: 'black' }],
      right: ['大兜帽', 'head', '', [{ hair: 'long', color: 'black' }, { look: 'hoodHat' }]],
      answer: 'left',
    },
    {
      asks: '兵器要使着顺手的',
      left: ['飞刀', 'icon:dagger', '', { icon: 'dagger', at: 'handRight', size: 90 }],
      right: ['蜘蛛丝', 'icon:spider-web', '', { icon: 'spider-web', at: 'chest', size: 170, z: 95 }],
      answer: 'left',
    },
    {
      asks: '猴妖最怕有人拿眼睛瞪他',
      left: ['冷面妆', 'head', '', { look: 'monobrow' }],
      right: ['大墨镜', 'icon:sunglasses', '', { look: 'sunglasses' }],
      answer: 'left',
    },
    {
      asks: '俩帮手会飞，可我让墙挡着',
      left: ['鸟人', fullLength(birdman), '', { icon: fullLength(birdman), at: 'beside', size: 330 }],
      right: ['小鸟', 'icon:bird', '', { icon: 'bird', at: 'head', size: 90, dy: -60 }],
      third: ['砸开这堵墙', 'icon:collision', ''],
      opening: 'carry',
      tips: '拖动锤子到墙上',
      answer: 'third',
    },
  ],
  s1: {
    village: picture(backdrop('village', 'evening')),
    nv: figure(heroine, { at: [0, -540] }),
  },
  s2: {
    forest: picture(backdrop('forest')),
    before_lost_3: group({
      before_won_3: figure(demon, { at: [185, -540], scale: 1.25 }),
      jiesuan_nv: figure(heroine, { at: [-170, -540] }),
    }),
    after_won_3: picture('icon:banana', { at: [180, -335], size: 390, hidden: true }),
    // The two of them, as he has taken them.
    after_lost_3: group(
      {
        paper: picture(
          drawing(() => rect(0, 0, 560, 640, '#ffffff', 12)),
          { size: [560, 640] },
        ),
        photo: window(
          [510, 530],
          {
            forest2: picture(backdrop('forest')),
            paizhao_nv: figure(heroine, { at: [-115, -330] }),
            paizhao_hou: figure(demon, { at: [125, -330], scale: 1.25, starts: 'at_lost' }),
          },
          { at: [0, 30] },
        ),
      },
      { at: [0, -230], angle: 5, hidden: true },
    ),
  },
});
