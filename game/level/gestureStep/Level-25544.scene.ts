// She lies in bed and adores a star who likes clean girls, so the magazine says. It has one reader, and was printed at home.

import { drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  figure,
  group,
  onShelf,
  picture,
  seatIn,
  story,
  words,
} from '../../../workshop/kit/index.ts';

/**
 * Lets `hidden` be written as a shorthand property on whatever starts unseen. A node marked so
 * appears when a rule in the level class names it in `brings` or calls show(): `click1` brings
 * `order`, and `click5` brings `doorOpen`, `printer` and `move5`. A slot appears through the
 * `shows` of an act.
 */
const hidden = true;
/**
 * One place for three nodes: `bedBack`, the sleeper seated in it, and the front part `bed`. They
 * are listed in that order, so she lies between the two halves of the bed. Moving the bed means
 * changing this pair only, while separate numbers would pull her out of it.
 */
const BED = [-205, -250] as const;

/**
 * Shared by the sleeper and the girl on her feet, who are two separate figures for one person.
 * `before_2` gives way to `after_2` when the carton is opened, and a difference in hair or pyjamas
 * would show at that moment.
 */
const look = { hair: 'tangled', wears: 'pyjamas', color: 'sky' } as const;
/**
 * The act `at_no_2` goes with the line `no_2`, in which she won't move unless her idol looks at
 * her. Its motion therefore stays `still`, and only the mood turns from bored to love.
 */
const sleeper = person('girl', {
  ...look,
  pose: 'bed',
  mood: 'bored',
  acts: { animation: 'still', at_no_2: { motion: 'still', mood: 'love' } },
});
/**
 * Her four tools share `handRight` and start hidden, so an act that shows one has to put others
 * away: `at_5` shows the mop and hides the broom and the rag. `long` is the same broom icon at 310
 * instead of 170, for the web high up at y 300. The numbered acts follow the step ids, `at_win`
 * and `at_win2` the closing lines. The level's #putsDown plays `at_2` after a tool's step, which
 * takes broom, mop and rag out of her hand, so `at_2` must go on naming them.
 */
const girl = person('girl', {
  ...look,
  mood: 'happy',
  slots: {
    broom: { icon: 'broom', at: 'handRight', size: 170, hidden },
    long: { icon: 'broom', at: 'handRight', size: 310, turn: 251, grip: [0.9, 0.1], hidden },
    mop: { icon: 'draw:mop', at: 'handRight', size: 220, turn: 180, grip: [0.12, 0.88], hidden },
    rag: { icon: 'draw:rag', at: 'handRight', size: 80, hidden },
  },
  acts: {
    animation: { motion: 'happy', mood: 'love' },
    at_2: { motion: 'happy', mood: 'love', hides: ['broom', 'mop', 'rag'] },
    at_4: { motion: 'wipe', mood: 'happy', shows: ['broom'], hides: ['mop', 'rag'] },
    at_5: { motion: 'wipe', mood: 'happy', shows: ['mop'], hides: ['broom', 'rag'] },
    at_6: { motion: 'holdUp', mood: 'joy', shows: ['long'], hides: ['broom', 'mop', 'rag'] },
    at_8: { motion: 'wipe', mood: 'happy', shows: ['rag'], hides: ['mop', 'broom'] },
    at_win: { motion: 'pray', mood: 'love', hides: ['mop', 'broom', 'rag'] },
    at_win2: { motion: 'scared', mood: 'shocked', hides: ['mop', 'broom', 'rag'] },
  },
});
/**
 * She stands hidden as `after_win2` and is the speaker of the bubble `talkMa`, which has the lines
 * `win2` and `win3`. The magazine isn't hidden in her hand, because she is seen with it while she
 * admits to having printed it. `at_win3` adds the laugh to the last line.
 */
const mother = person('mother', {
  mood: 'smug',
  slots: { magazine: { icon: 'draw:magazine', at: 'handRight', size: 110 } },
  acts: { animation: { motion: 'idle', mood: 'smug' }, at_win3: { motion: 'laugh', mood: 'joy' } },
});

/**
 * The closed door `click5` and `doorOpen` both spread this, so the door opens on the spot without
 * a jump in place or size. The printer at x 318 and the mop at x 300 stand close to its 295, since
 * the same click reveals them behind it.
 */
const DOOR = { stands: [295, -215], size: 160 } as const;

/**
 * The level class looks nodes up by the names given here, and step ids, `before_`/`after_` names
 * and `wish_` lines share one numbering, so a change of either has to be made in both places.
 * Steps 3 and 9 have two and three `says`, as many as the `of` in their rules. Some positions
 * depend on each other: the area `books` lies at [190, 120] plus [0, 45], thus [190, 165], and the
 * shelved books stand there at x 130, 190 and 250. `openBox` is at x -15, where #getUp lets the
 * magazine start.
 */
export default story({
  id: 25544,
  name: '为男神扫房间',
  title: '为男神把房间收拾好',
  levelType: '动脑',
  view: { at: [-40, -90], width: 700 },
  sounds: { e1: { sound: 'sparkle' }, e2: { sound: 'hammer' } },
  bubbles: {
    nodeTalk: { at: [-270, 0], who: ['before_2', 'after_2'] },
    talkMa: { at: [265, 20], who: 'after_win2', tail: 'right', mood: 'happy' },
  },
  lines: {
    ashamed: ['nodeTalk', '男神看见了会怎么想'],
    wish_7: ['nodeTalk', '男神见不得锅里长毛，跟我妈一样'],
    wish_8: ['nodeTalk', '男神家天天晴，咋就我家阴'],
    wish_10: ['nodeTalk', '男神爱喊人起床，窗帘也得起'],
    wish_6: ['nodeTalk', '男神也怕蜘蛛，跟我妈一样'],
    start: ['nodeTalk', '偶像那么勤快，我咋好意思躺着'],
    start2: ['nodeTalk', '算了，先躺会儿再说'],
    no_2: ['nodeTalk', '不想动，除非男神看我一眼'],
    not_5: ['nodeTalk', '干拖全是灰，先往地上喷点'],
    not_8: ['nodeTalk', '干擦全是印子，先往窗上喷点'],
    call: ['nodeTalk', '别的不求，来个小哥修空调'],
    win: ['', '活干完了，男神可以来了'],
    win2: ['talkMa', '那本杂志，其实是我印的'],
    win3: ['talkMa', '下期头条，男神就爱会捶背的'],
  },
  vain: {
    move12: ['nodeTalk', '吸尘器一插，空调就跳闸'],
    RSlide2: ['nodeTalk', '箱子卡在床边，往右推就出来'],
    bed: ['nodeTalk', '床不用收拾，床最懂我'],
    stain: ['nodeTalk', '地得先喷再拖，拖把在门后面'],
    printer: ['nodeTalk', '我妈的，别动，她半夜要印东西'],
    before_1: { airCon: ['nodeTalk', '这个我不会修，得打电话'] },
    before_2: { move4: ['nodeTalk', '不想动，除非男神看我一眼'] },
    before_6: {
      web: {
        move4: ['nodeTalk', '扫把短了一截，够不着'],
        move5: ['nodeTalk', '杆子够长，头不对'],
        else: ['nodeTalk', '这么高，蜘蛛怎么上去的'],
      },
    },
    after_4: {
      move4: ['nodeTalk', '地扫过了，就剩墙角那张网'],
      before_5: { move5: { move4: ['nodeTalk', '地还没拖呢，先别拆拖把'] } },
    },
    move4: ['nodeTalk', '扫把给我，我来扫'],
    nv: { else: 'ashamed' },
    else: 'ashamed',
  },
  steps: [
    { id: 1, tips: '点击手机，随后|点击下单' },
    {
      id: 2,
      tips: '右滑出现箱子，随后出现男神的杂志',
      says: [
        ['nodeTalk', '为了男神，我连地都肯扫'],
        ['nodeTalk', '偶像说要早起，咋跟我妈一个口气'],
      ],
    },
    {
      id: 3,
      tips: '拖动垃圾到垃圾桶（两次）',
      says: [
        ['', '跟她住了半年，走得很安静'],
        ['', '垃圾桶说，终于想起我了'],
      ],
    },
    { id: 4, tips: '拖动扫把给美女', says: ['nodeTalk', '扫完才知道，地是木头的'] },
    {
      id: 5,
      tips: '拖动清洁喷壶到地板，随后|点击打开门|拖动拖把给美女',
      says: ['nodeTalk', '地板能照人了，先别照我'],
    },
    { id: 6, tips: '拖动扫把到拖把，|组合成长柄扫把给美女', says: ['nodeTalk', '蜘蛛，男神要来，你也搬家'] },
    { id: 7, tips: '拖动脏锅到洗手池', says: ['', '锅里那位长毛的，也洗了个澡'] },
    { id: 8, tips: '拖动清洁喷壶至窗户，随后|拖动抹布给美女', says: ['nodeTalk', '擦完才知道，今天是晴天'] },
    {
      id: 9,
      tips: '拖动书本到桌面书架放好（三本）',
      says: [
        ['', '英语书，看到第一页就分手了'],
        ['', '数学书，比枕头还好睡'],
        ['', '都回家了，书也想有人看'],
      ],
    },
    { id: 10, tips: '上滑窗帘修好窗帘', says: ['', '窗帘修好了，它也站起来了'] },
  ],
  game: {
    room: picture(backdrop('room'), { tint: '#dcf6ff' }),
    scene: group({
      airCon: picture('airConditioner', { at: [-235, 235], size: 200 }),
      break1: picture('smoke', { at: [-270, 160], size: 90 }),
      break2: picture('drops', { at: [-190, 160], size: 70 }),
      window: picture('window', { at: [0, 190], size: 190 }),
      before_8: picture('stain', { at: [0, 190], size: 130, opacity: 170 }),
      foamWindow: picture('foam', { at: [0, 190], size: 130, hidden }),
      USlide10: picture(drawProp('curtains', { broken: 1 }), { at: [0, 190], size: [250, 220] }),
      after_10: picture(drawProp('curtains', { open: 1 }), { at: [0, 190], size: [260, 220], hidden }),
      web: area([110, 110], { at: [180, 300] }, { before_6: picture('icon:spider-web', { size: 100 }) }),
      bookcase: picture('wallShelf', { at: [190, 120], size: 180 }, { books: area([220, 190], { at: [0, 45] }) }),
      book1: picture('icon:blue-book', { at: [130, 165], size: 64, hidden }),
      book2: picture('icon:green-book', { at: [190, 165], size: 64, hidden }),
      book3: picture('icon:closed-book', { at: [250, 165], size: 64, hidden }),
      bedBack: picture(drawProp('bed', { part: 'back' }), { stands: BED }),
      before_2: figure(sleeper, seatIn('bed', BED, sleeper)),
      bed: picture(drawProp('bed', { part: 'front' }), { stands: BED }),
      after_7: picture('pot', { stands: [112, -122], size: 72, hidden }),
      sink: picture('sink', { stands: [92, -220], size: 130 }),
      click5: picture('door', DOOR),
      doorOpen: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden }),
      bin: picture('bin', { stands: [-320, -445], size: 100 }),
      floor: area(
        [170, 120],
        { at: [-185, -405] },
        { stain: picture('stain', { size: 150 }), foam: picture('foam', { at: [0, 5], size: 160, hidden }) },
      ),
      RSlide2: picture(
        'carton',
        { stands: [-60, -330], size: 120 },
        { love: picture('hearts', { at: [0, 20], size: 60 }) },
      ),
      openBox: picture(drawProp('carton', { open: 1 }), { stands: [-15, -330], size: 120, hidden }),
      click1: picture('phone', { at: [-200, -312], size: 72, angle: 70 }),
      move31: picture('rubbishBag', { stands: [105, -440], size: 92 }),
      move32: picture('rubbish', { stands: [110, -330], size: 100 }),
      move7: picture(
        'pot',
        { stands: [205, -440], size: 100 },
        { dirt: picture('stinkCloud', { at: [0, 60], size: 60 }) },
      ),
      move91: picture('icon:blue-book', { stands: [315, -445], size: 80 }),
      move92: picture('icon:green-book', { stands: [235, -335], size: 80 }),
      move93: picture('icon:closed-book', { stands: [325, -330], size: 80 }),
      nan: figure(person('worker', { view: 'back', acts: { animation: 'wipe' } }), {
        at: [-235, -270],
        scale: 0.85,
        hidden,
      }),
      nv: area([240, 330], { at: [-205, -130] }, { after_2: figure(girl, { at: [0, -165], hidden }) }),
      move5: picture('mop', { at: [300, -28], size: 130, hidden }),
      printer: area(
        [80, 106],
        { at: [318, -166], hidden },
        {
          machine: picture('icon:printer', { at: [0, -14], size: 70 }),
          page: picture('magazine', { at: [0, 30], size: 44 }),
        },
      ),
      move6: picture('icon:broom', { at: [272, -75], size: 200, hidden }),
      after_win2: figure(mother, { at: [250, -420], scale: 0.85, hidden }),
      list: onShelf({
        move4: ['icon:broom', '扫把'],
        move8: ['sprayBottle', '清洁喷壶'],
        move88: ['rag', '抹布'],
        move12: ['vacuum', '吸尘器'],
      }),
      order: group(
        {
          screen: picture('phone', { size: [300, 520] }),
          offer: words('空调维修\n半小时到', { letters: 44, color: '#ffffff' }, { at: [0, 90] }),
          click11: button('下单', [200, 90], { at: [0, -110] }),
        },
        { at: [0, -60], hidden },
      ),
      magazine: picture(drawProp('magazine', { high: 420 }), { size: 330, hidden }),
    }),
  },
});
