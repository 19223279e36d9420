// A guard of the castle must not laugh for an hour, and visitors bring feathers, squeaking
// shoes and his grandmother. Nothing gets him, until his captain comes to praise him.

import { rect } from '../../../art/draw.ts';
import { byItself, drawing, person } from '../../../art/index.ts';
import { backdrop, figure, photoOf, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Shorthand for whatever starts out of sight. Every slot carrying it is listed in the `shows` of a
 * secret, while slots listed only in `hides`, such as `pao`, `chui` and `mao` on the boy, start
 * visible. The clown uses both at once: his first secret hides `face` and shows `lei`, so the
 * crying face replaces the smiling one instead of lying over it. The captain is hidden too, and
 * his key `after_win2` says when he comes.
 */
const hidden = true;
/**
 * The second function gives the bounds of what the first one draws, and the two must agree. The
 * outer shape starts at -62, -130 and measures 124 by 140, so it runs from -62 to 62 across and
 * from -130 to 10 down, just as the bounds say. The lighter stripe, from -34 to -18 across and
 * -112 to -52 down, lies inside and adds nothing to them. If the outer shape is resized, the same
 * four numbers have to change below.
 */
const bearskin = drawing(
  () => rect(-62, -130, 124, 140, '#2b2340', 56) + rect(-34, -112, 16, 60, '#453a5e', 8),
  () => ({ x: -62, y: -130, width: 124, height: 140 }),
);
/**
 * Shared looks of the guard, so that the man on duty and the pictures of him can't drift apart.
 * `mainSk` spreads this and adds `acts`; a change to the coat or hat here reaches both. `as const`
 * keeps literal types such as 'suit' and 'red', which would otherwise widen to string when the
 * object is stored before being passed to `person`.
 */
const GUARD = {
  wears: 'suit',
  color: 'red',
  mood: 'bored',
  slots: { hat: { icon: bearskin, at: 'head', size: 175, dy: 30 } },
} as const;
/**
 * The guard without `acts`, used only as the subject of `photoOf`: once in the tourist's private
 * picture (`ce`) and once in the boy's drawing (`hua`). The figure standing in the scene is built
 * separately, because it has to change its mood with the course of the level. This must stay above
 * the `underGlass` call, whose argument reads it while the checks are being built.
 */
const guard = person('soldier', GUARD);
/** He at three, on guard already. */
const small = person('boy', {
  mood: 'bored',
  slots: { pen: { icon: 'draw:basin', at: 'head', size: 150, turn: 180 } },
});

/**
 * Secrets are numbered check, person, secret, so `at_found_412` is the guard's struggle when the
 * boy's drawing turns up; reordering secrets would move his reactions to the wrong finds and break
 * the playthroughs. `right` counts `buttons` from 0: only the clown has 0, 过去. The sweet is
 * declared in `tools`, asked for by the clown's third secret through `by: 'tang'`, and answered by
 * `tool_tang` in `vain` when it's of no use, so the key must match in all three. That secret also
 * has `deeper`, so the receipt comes first. Secrets with `private` cost the win when looked at.
 */
export default underGlass({
  id: 29070,
  name: '他的表情变了',
  title: '别让卫兵笑，拦住逗他的',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  isFinal: true,
  reacts: {
    caught: ['happy', 'joy'],
    innocent: ['happy', 'joy'],
    wronged: ['scared', 'scared'],
    spared: ['eat', 'disgusted', 'cookie'],
  },
  buttons: ['过去', '拦住'],
  tools: { tang: ['icon:candy', '糖'] },
  voice: 'man',
  bubbles: {
    talk1: { at: [-230, 130], who: 'mainSk' },
    talk2: { at: [240, 160], who: 'after_win2', tail: 'right' },
  },
  lines: {
    start: ['talk1', '站岗一小时，笑一下扣一天钱'],
    start2: ['talk1', '帮我看看，谁来逗我的'],
    nothing: ['one', '那里不好笑，你照别处'],
    early: ['one', '拦我干嘛，你都没看全'],
    no: ['talk1', '拿块饼干过去，糟了，嘴角动了'],
    lose: ['talk1', '哈哈哈哈，这个月白站了'],
    win: ['talk1', '一小时到，没笑出声'],
    win2: ['talk2', '很好，表情管理，满分'],
    win3: ['talk1', '队长，您头上，噗'],
  },
  vain: { tool_tang: ['talk1', '糖留着，哪个哭了给哪个'] },
  checks: [
    {
      hello: ['talk1', '这位游客，靠得有点近'],
      people: [
        {
          who: person('man', {
            wears: 'tshirt',
            color: 'orange',
            slots: {
              ji: { icon: 'camera', at: 'handLeft', size: 90 },
              ce: { icon: photoOf([guard]), at: 'chest', size: 120, dy: 40, z: 90, hidden },
              pao: { look: 'scarf', color: 'yellow' },
              mao: { icon: 'feather', at: 'handRight', size: 110, hidden },
              xiao: { icon: 'grinning-face', at: 'neck', size: 56, z: 90, hidden },
            },
          }),
          secrets: [
            { name: '右边的手', at: 'right', shows: ['mao'], act: ['wipe', 'evil'], says: '就挠一下，挠鼻子，不犯法' },
            { name: '围巾', at: 'neck', by: 'down', hides: ['pao'], says: '热吧，我帮你也摘了' },
            {
              name: '脖子',
              at: 'neck',
              deeper: '围巾还围着呢',
              shows: ['xiao'],
              act: ['laugh', 'evil'],
              says: '脖子上画着，笑一个',
            },
            {
              name: '怀里的画',
              at: 'belly',
              private: ['这是我给你画的，别点', '您的操作已失误，不能看游客的画'],
              shows: ['ce'],
              act: ['laugh', 'joy'],
              says: '画的是你，鼻孔两个，都很圆',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '拿远点，我鼻子记仇'],
    },
    {
      hello: ['talk1', '这位小丑，完了完了'],
      people: [
        {
          who: person('man', {
            wears: 'playsuit',
            color: 'purple',
            hair: 'curly',
            hairColor: 'red',
            mood: 'joy',
            slots: {
              qiu: { icon: 'balloon', at: 'handLeft', size: 120 },
              shui: { icon: 'receipt', at: 'handRight', size: 100, hidden },
              tang: { icon: 'candy', at: 'handLeft', size: 76, dy: 16, hidden },
              lei: { face: 'cry', hidden },
              fen: { look: 'facePaint', color: 'white' },
              bi: { icon: 'red-circle', at: 'face', size: 30, dy: 14, z: 92 },
            },
          }),
          secrets: [
            {
              name: '笑脸',
              at: 'face',
              hides: ['face'],
              shows: ['lei'],
              act: ['still', 'sad'],
              says: '妆是笑的，我不是',
            },
            { name: '右边的手', at: 'right', shows: ['shui'], act: ['cry', 'cry'], says: '气球涨价了，你说气又不要钱' },
            {
              name: '他左边的手',
              at: 'left',
              by: 'tang',
              deeper: '先看看他在哭啥',
              shows: ['tang'],
              act: ['nod', 'happy'],
              says: '给我的呀，我三天没被人逗了',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '过去吧，饼干拿一块，放八百年了'],
      no: ['talk1', '别拦他，他一来，我一点不想笑'],
    },
    {
      hello: ['talk1', '这位法官，全城最严肃'],
      people: [
        {
          who: person('man', {
            wears: 'robe',
            color: 'plum',
            hair: 'curly',
            hairColor: 'white',
            slots: {
              xie: { icon: 'duck', at: 'feet', size: 110, z: 95, hidden },
              chui: { icon: 'hammer', at: 'handRight', size: 90 },
              bang: { icon: 'lollipop', at: 'handRight', size: 110, hidden },
            },
          }),
          secrets: [
            { name: '鞋', at: 'feet', shows: ['xie'], act: ['hop', 'neutral'], says: '肃静，嘎，肃静，嘎' },
            {
              name: '小锤',
              at: 'right',
              hides: ['chui'],
              shows: ['bang'],
              act: ['eat', 'shy'],
              says: '判得好，奖励自己一口',
            },
            {
              name: '头顶',
              at: 'head',
              private: ['假发底下，谁也不许看', '您的操作已失误，不能看法官的假发'],
              hides: ['hair'],
              act: ['still', 'shocked'],
              says: '头发全判给梳子了',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '您别走动，求您了，嘎'],
    },
    {
      hello: ['talk1', '这孩子，手里捂着啥'],
      people: [
        {
          who: person('boy', {
            pose: 'hide',
            hair: 'messy',
            slots: {
              mao: { look: 'beanieHat', color: 'red' },
              jing: { icon: 'mirror', at: 'handLeft', size: 110, hidden },
              hua: { icon: photoOf([guard]), at: 'handRight', size: 120, hidden },
              dan: { icon: 'egg', at: 'head', size: 64, hidden },
            },
          }),
          secrets: [
            { name: '左边的手', at: 'left', shows: ['jing'], act: ['give', 'evil'], says: '叔叔，你照照你这帽子' },
            {
              name: '右边的手',
              at: 'right',
              shows: ['hua'],
              act: ['laugh', 'joy'],
              says: '我还画了你，鼻子用了两张纸',
            },
            { name: '帽子', at: 'head', by: 'up', hides: ['mao'], says: '掀吧，青蛙早走了' },
            {
              name: '头顶',
              at: 'head',
              deeper: '帽子还没掀',
              shows: ['dan'],
              act: ['hop', 'joy'],
              says: '它走之前，下了个蛋',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '画放下，人走，别回头看我'],
    },
    {
      hello: ['talk1', '这位老太太，有点眼熟'],
      people: [
        {
          who: person('oldWoman', {
            color: 'wine',
            hairColor: 'white', // her own is as grey as the castle
            slots: {
              zhao: { icon: photoOf([small]), at: 'handLeft', size: 100, hidden },
              qiu: { icon: byItself({ wear: 'trousers', color: 'red' }), at: 'handRight', size: 120, hidden },
              riji: { icon: 'green-book', at: 'chest', size: 80, dy: 40, z: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '左边的手',
              at: 'left',
              shows: ['zhao'],
              act: ['give', 'love'],
              says: '大家来看，他三岁，头戴尿盆站岗',
            },
            {
              name: '右边的手',
              at: 'right',
              shows: ['qiu'],
              act: ['holdUp', 'happy'],
              says: '乖孙，秋裤奶奶给你带来了',
            },
            {
              name: '包里的本子',
              at: 'belly',
              private: ['那是他小学日记，奶奶自己看', '您的操作已失误，不能看卫兵的日记'],
              shows: ['riji'],
              act: ['laugh', 'love'],
              says: '三月五号，我长大要当公主',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '奶奶，我在上班，别叫乖孙'],
      no: ['talk1', '不能过来，她要当众给我穿上'],
    },
  ],
  game: {
    place: picture(backdrop('meadow')),
    bao: picture('icon:castle', { stands: [0, -150], size: 520 }),
    mainSk: figure(
      person('soldier', {
        ...GUARD,
        acts: {
          animation: { motion: 'still', mood: 'bored' },
          at_next: { motion: 'still', mood: 'bored' },
          at_caught: { motion: 'shake', mood: 'cry' },
          at_innocent: { motion: 'shake', mood: 'cry' },
          at_wronged: { motion: 'still', mood: 'angry' },
          at_spared: { motion: 'nod', mood: 'happy' },
          at_found_111: { motion: 'still', mood: 'worried' },
          at_found_211: { motion: 'still', mood: 'bored' },
          at_found_311: { motion: 'shake', mood: 'bored' },
          at_found_412: { motion: 'shake', mood: 'shy' },
          at_found_511: { motion: 'shake', mood: 'dizzy' },
          at_lose: { motion: 'laugh', mood: 'joy' },
          at_win: { motion: 'still', mood: 'bored' },
          at_win3: { motion: 'laugh', mood: 'joy' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win2: figure(
      person('captain', {
        mood: 'neutral',
        slots: { ji: { icon: 'chicken', at: 'head', size: 130, dy: -40 } },
        acts: { animation: 'crossArms' },
      }),
      { at: [240, -395], scale: 0.94, hidden },
    ),
  },
});
