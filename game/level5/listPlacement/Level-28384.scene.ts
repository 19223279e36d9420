// Ten photos and ten nicknames. Each of them is true, only not in the way that one thinks: the mother has a moustache,
// the cat has the stool, the dog is the runner, and everybody kneels to whoever holds the camera.
// Grandmother has taken them all and is in none. All one needs is a hand, she says, and hers is in every one.

import { line, rect } from '../../../art/draw.ts';
import { animal, COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  component,
  figure,
  group,
  type Place,
  picture,
  shadowless,
  type Thing,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { listPlacementScene } from './listPlacement.scene.ts';

/**
 * Size of a photo, for its mask, its border and the selfie at the end. All are built around their
 * middle, so the edges lie at 300 to either side and at 250 above and below.
 */
const [WIDE, HIGH] = [600, 500];
/**
 * Only an outline, as the fill is `none` and the picture must show through. A stroke lies half on
 * each side of its path, so 13 of the 26 reach inwards and cover the cut edge of the mask, and 13
 * stand out beyond it.
 */
const frame = drawing(() => rect(-WIDE / 2, -HIGH / 2, WIDE, HIGH, 'none', 18, 'stroke="#ffffff" stroke-width="26"'));
const floats = component('NodeAnimation', { size: 8, seconds: 1.6 });

/**
 * Shared by `blur` and `thumb`, so that the thing at the edge of nine photos has just the outline
 * of the thumb in the tenth. The radius of 44 is half the width, which rounds the ends fully. The
 * nail that `thumb` adds sits near the lower end, so the tip points down into the photo.
 */
const skin = rect(-44, -190, 88, 250, '#f6a99c', 44);
/** Something pink that comes from above, over the edge of the lens. */
const blur = drawing(() => skin);
/** The last photo shows what it is. */
const thumb = drawing(() => skin + rect(-27, -8, 54, 60, '#e8304f', 22) + rect(-16, 2, 9, 34, '#ff8fa3', 4));

/** Now here, now there, nearer each time, and never over a face. */
const thumbAt = (id: number): Place => {
  // Shrinks to nothing with the last photo: 51 for the first, 34 for the sixth, 17 for the ninth
  // and 0 for the tenth. An id above 10 would put a negative number under the root and give `NaN`
  // as the place.
  const away = Math.sqrt(10 - id) * 17;
  // On the family photo the parents stand to the left and right and the cat sits low between them,
  // so the free spot is the top middle. The sixth root of the matter is about 42, which puts it at
  // a height of about 268, unturned.
  if (id === 4) return { at: [0, 226 + away], scale: 0.85 };
  // Odd photos have it on the right and even ones on the left. The sixth is the exception, because
  // its couple sits left of and near the middle and the right side is free.
  const side = id % 2 || id === 6 ? 1 : -1;
  // The first photo gets about 301 and 259, just past the upper right corner, and the tenth -250
  // and 208, well inside on the left. The turn follows the side, so that it leans inwards from
  // either.
  return { at: [side * (250 + away), 208 + away], scale: 0.85, angle: side * -40 };
};

/** Nobody has found a name for it yet. */
const blank = drawing(() =>
  rect(-115, -29, 230, 58, '#ffffff', 29, 'stroke="#b9a8cf" stroke-width="5" stroke-dasharray="15 10"'),
);

/** A photo with a place for its name: who is in it stands 250 below its middle. */
const photo = (id: number, name: string, place: Art, people: Items): Items => ({
  wall: window(
    [750, COVERED.height],
    { back: picture(backdrop('room', 'evening'), { name: `wall${id}` }) },
    { name: `walls${id}` },
  ),
  [`ren${id}`]: group(
    {
      view: {
        parts: {
          place: picture(place, { at: [0, 40] }),
          ...people,
          [`thumb${id}`]: picture(id === 10 ? thumb : blur, thumbAt(id)),
        },
        place: { size: [WIDE, HIGH], has: [{ type: 'Mask' }], name: `view${id}` },
      } as Thing,
      border: picture(frame, { name: `border${id}` }),
    },
    { at: [0, -20], size: [WIDE, HIGH] },
  ),
  [`raw_${id}`]: picture(shadowless(blank), { at: [0, -262] }),
  [`new_${id}`]: words(name, { letters: 46, color: '#ffffff', rim: '#e8304f', rimWidth: 12 }, { at: [0, -262] }),
});
const who = (...args: Parameters<typeof person>) => person(...args);
/**
 * The floor inside a photo, 18 above its lower edge at -250. As the border covers 13 of these,
 * feet set here stay just clear of it.
 */
const FOOT = -232;
/**
 * One and the same moustache for all three brothers, the one in the bib included, which is what
 * makes them look alike.
 */
const MOUSTACHE = { look: 'moustache', color: 'black' } as const;
const leash = drawing(() => line('120,-61 172,0 165,82', '#e8304f', 10));

/**
 * The position counts throughout: entry `i` is the gift with id `i + 1`, and belongs to page `i +
 * 1`. `SAYS`, `ASKS` and `REFUSES` follow the same order, and the calls of `photo` pick their name
 * by index, so an entry can't be moved alone.
 */
const NAMES = [
  '爱游泳姐妹',
  '好兄弟们',
  '马步大师',
  '一家三口',
  '乘凉大爷',
  '上流情侣',
  '四小无猜',
  '跑步爱好者',
  '体操运动员',
  '皇上',
] as const;
/**
 * Said when a photo has got its right name; each line gives away in what sense the name is true.
 */
const SAYS = [
  '一下雨，她俩就去上学，划着去',
  '三兄弟过家家，老大抽到了妈',
  '猫说就坐一会，他蹲了俩小时',
  '爸，妈，和真正当家的那个',
  '冰箱门一开，说是帮忙看看菜',
  '船往下流漂，他俩站在上流吵架',
  '捉迷藏，四个都当抓人的，谁躲',
  '说的是狗，他是让狗带上的',
  '换灯泡，下不来了，十分',
  '不跪下，奶奶只拍得到肚子',
] as const;

/**
 * Only the number of entries matters here: the result is `meet_1` to `meet_10`, the keys under
 * which `ASKS` goes into the lines.
 */
const meet = SAYS.map((_, i) => `meet_${i + 1}`);
const ASKS = [
  '奶奶说，拍照嘛，有手就行',
  '奶奶说，远看真像一家子',
  '奶奶说，树底下坐着最凉快',
  '奶奶说，仨挤一挤，一个都别漏',
  '奶奶说别摆，拍真的',
  '奶奶说往后退，再退，再退',
  '奶奶说，数到三，都别动',
  '奶奶喊慢点，糊了不赖她',
  '奶奶说别动，他也动不了',
  '最后一张，奶奶染了指甲才拍',
] as const;
/**
 * The general answer of a photo to a wrong name, stored as `no_1` to `no_10`. Some pairs have a
 * line of their own, with the photo first and the name second: `no_3_9` is the squatting man who
 * is called a gymnast.
 */
const REFUSES = [
  '她俩忙着划呢，没人答应',
  '三个都摸了摸胡子，摇头',
  '他想摇头，腿先抖了',
  '叫这个，家里要吵架',
  '大爷摇头，继续吹',
  '他俩没空答应',
  '四个都说不是',
  '他没空答应，狗不让停',
  '他点头，差点掉下来',
  '都跪着，没人敢答应',
] as const;

/**
 * The pages use the ids in the names of their parts: `raw_3` is the empty label and `new_3` the
 * name, both at the same place, so that one can take the other's. In the finale the worried
 * grandmother stands in `before_win3` and the selfie in `after_win3`, which starts hidden. The
 * selfie is cut and framed like the ten photos and shows the same `thumb` at 2.5 times its size,
 * in front of her, which explains the pink blur in the others.
 */
export default listPlacementScene({
  id: 28384,
  name: '给合照起外号',
  title: '给十张照片起外号',
  levelType: '搞笑',
  loses: { at: 2, back: 'mistake', seconds: 300, offer: '点击复活按钮复活到错误操作前' },
  hearts: true,
  larger: 1.5,
  besideIsFree: true,
  view: {
    at: [0, -20],
    width: 620,
    of: {
      place: picture(backdrop('bedroom')),
      a0: figure(who('mother', { mood: 'happy' }), { at: [-190, FOOT], scale: 0.75 }),
      b0: figure(who('father', { mood: 'shy' }), { at: [190, FOOT], scale: 0.75 }),
      seat0: picture('armchair', { stands: [0, FOOT], size: 190 }),
      c0: figure(animal('cat', { mood: 'smug' }), { at: [0, -160], scale: 0.6 }),
    },
  },
  bubbles: {},
  teller: 'girl',
  messageAt: [-45, 300],
  lines: Object.fromEntries([
    ...ASKS.map((text, i) => [meet[i], ['', text]]),
    ...REFUSES.map((text, i) => [`no_${i + 1}`, ['', text]]),
    ['no_1_6', ['', '俩姑娘坐盆里，谁跟谁是情侣']],
    ['no_1_10', ['', '没人跪，都在划水']],
    ['no_2_4', ['', '孩子的胡子，比爸的还密']],
    ['no_3_5', ['', '凉快的是猫，他一头汗']],
    ['no_3_9', ['', '脚还在地上呢，他是腿麻了']],
    ['no_4_10', ['', '猫点头了，爸妈还没跪下']],
    ['no_8_9', ['', '他可没练过，笑得出来的是狗']],
    ['late', ['', '奶奶收相册了，下回再起']],
    ['win', ['', '奶奶翻完了，问咋没有她']],
    ['win2', ['', '行，那她给自己拍一张']],
    ['win3', ['', '拍好了，有手就行']],
  ]) as Record<string, readonly ['', string]>,
  gifts: NAMES.map((name, i) => ({
    id: i + 1,
    page: i + 1,
    name,
    icon: 'icon:label' as const,
    tips: toDrag(quoted(name), '图片上'),
    says: ['', SAYS[i]!] as const,
  })),
  pages: {
    page1: photo(1, NAMES[0], backdrop('street', 'evening'), {
      flood1: picture('flood', { stands: [0, -250], size: [640, 170] }),
      a1: figure(
        who('schoolgirl', { mood: 'happy', slots: { paddle: { icon: 'draw:paddle', at: 'handRight', size: 190 } } }),
        { at: [-125, -190], scale: 0.72 },
      ),
      b1: figure(
        who('schoolgirl', {
          hair: 'twinTails',
          mood: 'joy',
          slots: { paddle: { icon: 'draw:paddle', at: 'handRight', size: 190 } },
        }),
        { at: [125, -190], scale: 0.72 },
      ),
      tub1: picture('basin', { at: [-125, -168], size: 205 }),
      tub2: picture('basin', { at: [125, -168], size: 205 }),
      wave1: picture('flood', { stands: [0, -290], size: [640, 110] }),
    }),
    page2: photo(2, NAMES[1], backdrop('park', 'evening'), {
      a2: figure(who('father', { mood: 'smug', slots: { beard: MOUSTACHE } }), { at: [-165, FOOT], scale: 0.72 }),
      b2: figure(who('man', { hair: 'wavy', wears: 'modern', mood: 'shy', slots: { beard: MOUSTACHE } }), {
        at: [165, FOOT],
        scale: 0.72,
      }),
      c2: figure(
        who('man', {
          hair: 'balding',
          wears: 'pyjamas',
          mood: 'cry',
          slots: {
            beard: MOUSTACHE,
            bib: { wear: 'bib', color: 'pink' },
            bottle: { icon: 'baby-bottle', at: 'handRight', size: 130 },
          },
        }),
        { at: [0, FOOT], scale: 0.47 },
      ),
    }),
    page3: photo(3, NAMES[2], backdrop('park'), {
      a3: figure(who('oldMan', { wears: 'shorts', pose: 'crouch', mood: 'worried' }), { at: [-80, FOOT], scale: 0.95 }),
      sweat3: picture('sweat', { at: [15, 110], size: 80, has: [floats] }),
      stool3: picture('stool', { stands: [165, FOOT], size: 130 }),
      cat3: figure(
        animal('cat', {
          mood: 'smug',
          slots: { fan: { icon: 'folding-hand-fan', at: 'handRight', size: 120 } },
        }),
        { at: [165, -120], scale: 0.5 },
      ),
    }),
    page4: photo(4, NAMES[3], backdrop('bedroom'), {
      a4: figure(who('mother', { mood: 'happy' }), { at: [-170, FOOT], scale: 0.72 }),
      b4: figure(who('father', { mood: 'shy' }), { at: [170, FOOT], scale: 0.72 }),
      seat4: picture('armchair', { stands: [0, FOOT], size: 190 }),
      c4: figure(
        animal('cat', { mood: 'smug', slots: { remote: { icon: 'draw:remote', at: 'handRight', size: 90 } } }),
        {
          at: [0, -160],
          scale: 0.6,
        },
      ),
    }),
    page5: photo(5, NAMES[4], backdrop('kitchen'), {
      fridge5: picture(drawProp('fridge', { open: 1 }), { stands: [60, FOOT], size: 230 }),
      a5: figure(
        who('oldMan', {
          wears: 'shorts',
          mood: 'joy',
          slots: { fan: { icon: 'folding-hand-fan', at: 'handRight', size: 110 } },
        }),
        { at: [-70, FOOT], scale: 0.8 },
      ),
    }),
    page6: photo(6, NAMES[5], backdrop('cliff'), {
      river6: picture('flood', { stands: [0, -290], size: [640, 165] }),
      fall: picture('boat', { stands: [195, -205], size: 170 }),
      rock6: picture('boulder', { stands: [-90, FOOT], size: [360, 150] }),
      a6: figure(who('man', { wears: 'suit', pose: 'sit', mood: 'angry' }), { at: [-160, -150], scale: 0.72 }),
      b6: figure(who('woman', { wears: 'modern', pose: 'sit', mood: 'angry' }), { at: [-20, -150], scale: 0.72 }),
      anger6: picture('anger', { at: [-90, 190], size: 80 }),
    }),
    page7: photo(7, NAMES[6], backdrop('park'), {
      a7: figure(who('boy', { view: 'back', acts: { animation: 'coverEyes' } }), { at: [-210, FOOT], scale: 0.8 }),
      b7: figure(who('girl', { view: 'back', acts: { animation: 'coverEyes' } }), { at: [-70, FOOT], scale: 0.8 }),
      c7: figure(who('schoolboy', { view: 'back', acts: { animation: 'coverEyes' } }), { at: [70, FOOT], scale: 0.8 }),
      d7: figure(who('schoolgirl', { view: 'back', acts: { animation: 'coverEyes' } }), {
        at: [210, FOOT],
        scale: 0.8,
      }),
    }),
    page8: photo(8, NAMES[7], backdrop('village'), {
      leash8: picture(leash, { at: [146, -10] }),
      a8: figure(who('man', { wears: 'pyjamas', mood: 'scared', pose: 'hang', acts: { animation: 'dangle' } }), {
        at: [-270, 10],
        scale: 0.72,
        angle: -84,
      }),
      dog8: figure(animal('dog', { mood: 'joy', acts: { animation: 'run' } }), { at: [190, FOOT], scale: 0.74 }),
    }),
    page9: photo(9, NAMES[8], backdrop('hallway'), {
      a9: figure(who('father', { mood: 'scared', pose: 'hang', acts: { animation: 'dangle' } }), {
        at: [0, 260],
        scale: 0.78,
        angle: 180,
      }),
      lamp9: picture('ceilingLamp', { at: [0, 190], size: 130 }),
      ladder9: picture('ladder', { stands: [190, FOOT], size: [90, 330], angle: 24 }),
    }),
    page10: photo(10, NAMES[9], backdrop('livingRoom', 'festive'), {
      a10: figure(who('oldMan', { pose: 'kneel', mood: 'worried' }), { at: [-205, FOOT], scale: 0.72 }),
      b10: figure(who('father', { pose: 'kneel', mood: 'shy' }), { at: [-68, FOOT], scale: 0.72 }),
      c10: figure(who('mother', { pose: 'kneel', mood: 'worried' }), { at: [68, FOOT], scale: 0.72 }),
      d10: figure(who('schoolgirl', { pose: 'kneel', mood: 'joy' }), { at: [205, FOOT], scale: 0.72 }),
    }),
  },
  finale: {
    home: picture(backdrop('room', 'evening')),
    before_win3: group({
      granny: figure(
        who('oldWoman', {
          mood: 'worried',
          slots: { lens: { icon: 'camera', at: 'handRight', size: 150 } },
          acts: { animation: 'still', at_win2: { motion: 'still', mood: 'smug' } },
        }),
        { at: [0, -345], scale: 1.1 },
      ),
    }),
    after_win3: group(
      {
        selfie: {
          parts: {
            behindHer: picture(backdrop('livingRoom'), { at: [0, 40] }),
            herself: figure(who('oldWoman', { mood: 'joy' }), { at: [-60, -420], scale: 1.35 }),
            allThumb: picture(thumb, { at: [70, 60], scale: 2.5, angle: -14 }),
          },
          place: { size: [WIDE, HIGH], has: [{ type: 'Mask' }] },
        } as Thing,
        edge: picture(frame),
      },
      { at: [0, -20], hidden: true },
    ),
  },
});
