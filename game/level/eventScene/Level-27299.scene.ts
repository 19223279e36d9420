// Six couples of a class promised to sit together again in ten years. Ten years later nobody knows the one beside him.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, fullLength, group, photoOf, picture } from '../../../workshop/kit/index.ts';
import { benches } from './changePlaces.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { lawn } from './lawn.scene.ts';

/**
 * Shared by the thirteen grown-ups on the seats, who put it in by shorthand. The pupils of ten
 * years ago are built without it.
 */
const pose = 'sit';
/**
 * For things that wait for their moment, such as the clover in the pocket, which comes out when
 * nan1_koudai_box is swiped up.
 */
const hidden = true;
/**
 * What both partners do once their own couple is complete, under at_1 to at_6. Two of the men add
 * to it: nan2 hides his jacket again and nan4 shows his suit again, so that the embrace keeps the
 * clothes that steps 9 and 12 left them in. Changing those earlier acts means changing these as
 * well.
 */
const love = { motion: 'hug', mood: 'love' } as const;
/**
 * Puts a couple's token on the chest. Basketball, books and guitar each go through here for both
 * partners, so the two match in place and size; the guitars ask for 130 instead of the usual 100.
 */
const worn = (icon: string, size = 100, dy = 20) => ({ icon, at: 'chest', size, dy }) as const;

/** Sewn on his shirt, and something green looks out of it. */
const pocket = drawing(
  () =>
    dot(34, 4, 14, '#3fa56b') +
    dot(54, 6, 14, '#57c785') +
    shape('8,10,0 80,10,0 80,62,0 44,84,0 8,62,0', '#3a78e0') +
    line('14,24 74,24', '#ffffff', 3, 'stroke-dasharray="7 6"') +
    line('14,24 14,59 44,77 74,59 74,24', '#ffffff', 3, 'stroke-dasharray="7 6"'),
  () => ({ x: -2, y: -12, width: 92, height: 100 }),
);

/** The end of her sleeve, and her hand. */
const cuff = drawing(
  () =>
    dot(40, 76, 15, '#ffd2ae') +
    rect(18, 0, 44, 62, '#c79d66', 14) +
    rect(14, 48, 52, 18, '#a87b45', 7) +
    dot(56, 57, 4, '#fff0d0'),
  () => ({ x: 0, y: 0, width: 80, height: 92 }),
);

/**
 * In the order of the couples: index 0 is the clover of couple 1, index 5 the sign of couple 6.
 * The grown-ups get their things separately in the seats below, so a token changed here must be
 * changed there too, or the classroom gives a false clue.
 */
const TOKENS = [
  'icon:four-leaf-clover',
  'icon:basketball',
  'icon:books',
  'icon:watch',
  'icon:guitar',
  'icon:no-entry',
] as const;
/** As they were: two and two, each couple with what it shares. */
const then = TOKENS.map((token, i) => {
  // Three couples to a row, in two rows. Index 4 gives 4 % 3 = 1 and floor(4 / 3) = 1, which is
  // [0, -340]. Six tokens fill the rows exactly; a seventh would ask for a third height, which
  // isn't in the list.
  const at = [[-240, 0, 240][i % 3]!, [-110, -340][Math.floor(i / 3)]!] as const;
  // Who it is and how far to the side is all that varies, so the six couples look alike and can be
  // told apart by their token alone. The x is measured from the middle of the couple: she stands
  // 62 to the left, he 62 to the right, and the group's own position moves the two together with
  // the token.
  const pupil = (who: 'schoolgirl' | 'schoolboy', x: number) =>
    picture(fullLength(person(who, { mood: 'joy' })), { at: [x, 92], scale: 0.44 });
  // A name and its node, ready for Object.fromEntries in scene1. The names count from 0, so then0
  // is couple 1. The const assertion keeps the pair a tuple; as a loose array it would lose the
  // type of the finished record.
  return [
    `then${i}`,
    group(
      { she: pupil('schoolgirl', -62), he: pupil('schoolboy', 62), both: picture(token, { at: [0, 196], size: 66 }) },
      { at },
    ),
  ] as const;
});

/** The back row of the class stands on it. */
const step = drawing(
  () => rect(0, 0, 720, 190, '#a9744a', 10) + rect(0, 0, 720, 24, '#c98f5f', 10),
  () => ({ x: 0, y: 0, width: 720, height: 190 }),
);

/**
 * The position in a list makes the number: the first girl is nv1, the seventh boy nan7, so nobody
 * may be moved within girls or boys. The type argument names the eight boxes that are nested in
 * the guests. Such a box sits in a before_ group with the number of its step, often with an after_
 * picture beside it: on nan1 the pocket brings the clover, dropping that on him is step 8, and
 * after_8 is the clover he then holds. In sits no couple is listed side by side, which leaves each
 * of them something to do.
 */
const seats = benches<
  | 'nan1_koudai_box'
  | 'siyecao_box'
  | 'nv5_huazhuangpin'
  | 'nan2_box'
  | 'nv2_head_box'
  | 'nv4_xiuzi_box'
  | 'nan6_box'
  | 'nv5_shou_box'
>({
  girls: [
    person('woman', {
      pose,
      color: 'green',
      slots: { clover: { icon: 'four-leaf-clover', at: 'head', size: 70, dx: 50, dy: 50 } },
      acts: { at_1: love },
    }),
    [
      person('woman', {
        pose,
        wears: 'playsuit',
        color: 'orange',
        hair: 'ponytail',
        slots: { ball: worn('basketball') },
        acts: { at_2: love },
      }),
      {
        before_10: group({
          nv2_head_box: touched([90, 84], { at: [-8, 194] }, { clip: picture('hairClip', { at: [20, 8], size: 56 }) }),
        }),
      },
    ],
    person('teacher', { pose, slots: { books: worn('books') }, acts: { at_3: love } }),
    [
      person('woman', {
        pose,
        wears: 'trenchCoat',
        hair: 'long',
        hairColor: 'black',
        mood: 'smug',
        acts: { at_4: love },
      }),
      {
        before_11: group({ nv4_xiuzi_box: touched(cuff, { at: [-28, 66], size: [76, 80] }) }),
        after_11: picture('icon:watch', { at: [-26, 62], size: 62, hidden }),
      },
    ],
    [
      person('woman', {
        pose,
        wears: 'evening',
        color: 'purple',
        hair: 'curly',
        hairColor: 'red',
        slots: { guitar: worn('guitar', 130), after_15: { look: 'makeup', hidden } },
        acts: { at_5: love },
      }),
      {
        before_15: group({
          nv5_shou_box: touched('icon:raised-hand-light', { at: [0, 148], size: 88 }),
          nv5_huazhuangpin: carried('makeup', { at: [0, 40], size: 84, hidden }),
        }),
      },
    ],
    [
      person('boss', {
        pose,
        color: 'wine',
        hair: 'bob',
        hairColor: 'brown',
        mood: 'bored',
        build: 'normal',
        acts: { at_6: love },
      }),
      {
        before_14: picture('icon:no-entry', { at: [0, 70], size: 84 }),
        after_14: picture('icon:green-book', { at: [0, 62], size: 56, hidden }),
      },
    ],
  ],
  boys: [
    [
      person('man', { pose, build: 'fat', hair: 'balding', color: 'blue', acts: { at_1: love } }),
      {
        before_8: group({
          nan1_koudai_box: touched(pocket, { at: [22, 52], size: 78 }),
          siyecao_box: carried('icon:four-leaf-clover', { at: [20, 56], size: 74, hidden }),
        }),
        after_8: picture('icon:four-leaf-clover', { at: [0, 66], size: 70, hidden }),
      },
    ],
    [
      person('man', {
        pose,
        wears: 'playsuit',
        color: 'orange',
        slots: { ball: worn('basketball'), jacket: { wear: 'suit', color: 'grey' } },
        acts: { at_9: { motion: 'happy', mood: 'joy', hides: ['jacket'] }, at_2: { ...love, hides: ['jacket'] } },
      }),
      { before_9: group({ nan2_box: touched([120, 154], { at: [0, 88] }) }) },
    ],
    person('clerk', {
      pose,
      wears: 'cardigan',
      slots: { glasses: { look: 'glasses' }, books: worn('books') },
      acts: { at_3: love },
    }),
    person('father', {
      pose,
      wears: 'pyjamas',
      hair: 'messy',
      slots: { watch: { icon: 'watch', at: 'handLeft', size: 90 }, suit: { wear: 'suit', color: 'navy', hidden } },
      acts: { at_12: { motion: 'happy', mood: 'smug', shows: ['suit'] }, at_4: { ...love, shows: ['suit'] } },
    }),
    person('man', {
      pose,
      hair: 'long',
      hairColor: 'brown',
      color: 'black',
      slots: { guitar: worn('guitar', 130) },
      acts: { at_5: love },
    }),
    [
      person('doctor', { pose, mood: 'bored', acts: { at_6: love } }),
      { before_13: group({ nan6_box: touched('icon:no-entry', { at: [0, 70], size: 84 }) }) },
    ],
    person('policeman', {
      pose,
      mood: 'happy',
      slots: { camera: { icon: 'camera', at: 'handRight', size: 110, hidden } },
      acts: {
        at_7: { motion: 'thumbsUp', mood: 'wink' },
        at_win: { motion: 'phone', mood: 'wink', shows: ['camera'] },
      },
    }),
  ],
  sits: 'nv1 nan2 nv3 nan4 nv5 nan1 nv4 nan5 nv6 nan3 nan6 nan7 nv2',
  mixed: true,
  stool: [-230, -655],
});

/**
 * Couples are steps 1 to 6 and four of them wait for something else: 1 for step 8, 2 for 9, 4 for
 * both 11 and 12, 6 for both 13 and 14. Steps 10 and 15 hold up no couple. The level calls scene1
 * and jiandao by name: it hides the classroom when today begins, and it sets the scissors at the
 * hair clip before showing them, which is why they have no position here. In vain, a nested key
 * narrows the case, as with book2 dropped on nv3. The seconds must match the wait in the losing
 * play.
 */
export default eventScene({
  id: 27299,
  name: '六对情侣认错人',
  title: '让六对情侣坐在一起',
  loses: { seconds: 120 },
  levelType: '找茬',
  photo: true,
  data: seats.data,
  view: {
    at: [0, 140],
    width: 740,
    of: { park: picture(backdrop('park')), lawn, chairs: seats.chairRoot, people: seats.guests },
  },
  messageAt: [0, -385],
  bubbles: {},
  sounds: { bgm: { music: 'home' } },
  lines: {
    start: ['', '说好了，十年后还坐一起'],
    start2: ['', '十年不见，谁是谁呀'],
    wants_1: ['', '你的四叶草呢，我的还戴着'],
    wants_2: ['', '穿得这么板正，不像我认识的那个'],
    wants_4: ['', '说好了戴着表，穿体面点来'],
    wants_6: ['', '先把牌子放下，咱们好好说话'],
    not_7: ['', '班长去拍照，别占着座'],
    late: ['', '下课铃响了，下个十年再约'],
    win: ['', '拍好了，可惜又没有班长'],
    win2: ['', '哎，镜头拿反了，全是班长'],
  },
  vain: {
    before_10: { after_2: { else: ['', '头上这发夹，谁帮我往上拔一下'] } },
    nan7: ['', '我是班长，坐那边凳子上拍照的'],
    nv1: ['', '他说过，四叶草一人一片'],
    before_8: { nan1: ['', '我就老了一点点，口袋都没换'] },
    nv2: ['', '我对象打球的，从来不穿西装'],
    before_9: { nan2: ['', '热死了，谁让我穿西装来的'] },
    before_3: { nv3: ['', '借他的书，我还没还'], nan3: ['', '有个人借我书，十年没还'] },
    nv3: { book2: ['', '这本我看过，教人一个人过的'] },
    nan3: { book2: ['', '这本教人一个人过，不是我借的那本'] },
    before_11: { nv4: ['', '袖子里有样东西，十年没摘过'] },
    before_12: { nan4: ['', '刚起，表倒是戴了'] },
    before_15: { nv5: ['', '别看我，今天没化妆'] },
    nan5: ['', '当年那首歌，我就会那一首'],
    nv6: ['', '我一个人挺好，除非是他'],
    nan6: ['', '不婚，除非是她'],
    else: ['', '看看谁和谁带着一样的东西'],
  },
  steps: [
    { id: 3, tips: '拖动戴眼镜的女人到戴眼镜的男人旁边', says: ['', '书还你，利息就是我'] },
    { id: 8, tips: '上滑蓝衣男人的口袋，|拖动四叶草给蓝衣男人', says: ['', '四叶草压扁了，人没压扁'] },
    { id: 1, after: 8, tips: '拖动戴四叶草的女人到拿四叶草的男人旁边', says: ['', '你老成这样，草还是那片草'] },
    { id: 9, tips: '长按穿灰西装的男人', says: ['', '总算脱了，租来的，按小时算'] },
    { id: 10, tips: '上滑头上的发夹', says: ['', '夹了十年，只能剪掉了'] },
    { id: 2, after: 9, tips: '拖动抱篮球的女人到穿球衣的男人旁边', says: ['', '你投篮还是那么不准，坐得倒挺准'] },
    { id: 11, tips: '左滑风衣女人的袖子', says: ['', '表早停了，停在毕业那天'] },
    { id: 12, tips: '拖动西装给穿睡衣的男人', says: ['', '穿上西装，看着像有工作的'] },
    { id: 4, after: [11, 12], tips: '拖动风衣女人到戴手表的男人旁边', says: ['', '两块表都停了，时间正好对上'] },
    { id: 15, tips: '长按捂着脸的手，|拖动化妆品给捂着脸的女人', says: ['', '别怕，大家都老了'] },
    { id: 5, tips: '拖动两个抱吉他的人坐在一起', says: ['', '会的还是那一首，调还是不准'] },
    { id: 13, tips: '点击医生的牌子', says: ['', '不婚的牌子先收一下，手酸'] },
    { id: 14, tips: '拖动书给红西装女人', says: ['', '书上说一个人挺好，两个人也行'] },
    { id: 6, after: [13, 14], tips: '拖动红西装女人到医生旁边', says: ['', '我们不结婚，我们就领个证'] },
    { id: 7, extra: true, tips: '拖动警察到凳子上', says: ['', '行，我拍照，反正每次都没有我'] },
  ],
  game: {
    park: picture(backdrop('park')),
    lawn,
    chairRoot: seats.chairRoot,
    stool: picture('stool', { stands: [-230, -655], size: 90 }),
    places: seats.places,
    people_s: seats.guests,
    marks: seats.marks,
    before_win: picture('icon:camera', { at: [-120, -600], size: 100 }),
    rack: picture('clothesRack', { stands: [220, -655], size: 170 }),
    suit: carried(outfit('suit', { color: 'navy' }), { at: [220, -565], size: 78 }),
    book2: carried('icon:green-book', { at: [60, -570], size: 92 }),
    after_win2: picture(photoOf((['joy', 'wink', 'smug'] as const).map(mood => person('policeman', { mood }))), {
      at: [0, 60],
      size: 640,
      hidden,
    }),
    jiandao: picture('icon:scissors', { size: 90, hidden }),
    scene1: group({
      room: picture(backdrop('classroom')),
      step: picture(step, { at: [0, -112], anchor: [0.5, 1] }),
      pupils: group(Object.fromEntries(then)),
    }),
  },
});
