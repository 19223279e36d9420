// Grandmother is sixty and has had a boy. "He is little, give way to him", says the husband to his wife, who is
// having one herself. She does: he can have the husband, too. In the end everybody gets to hear that sentence.

import { line, path, rect } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  collage,
  cover,
  figure,
  group,
  picture,
  story,
  window,
  words,
} from '../../../workshop/kit/index.ts';

const hidden = true;
const RIGHT = 189;
const FLOOR = -330;
const SMALL = 0.66;

const BUNDLE = { icon: 'draw:babyBundle', at: 'chest', size: 150, dy: 45 } as const;
const HUSBAND = { wears: 'cardigan', color: 'blue' } as const;
const WIFE = { hair: 'ponytail', hairColor: 'brown' } as const;
const bottles = collage(
  ['icon:baby-bottle', -34, 0, 70],
  ['icon:baby-bottle', 34, 0, 70],
  ['icon:baby-bottle', 0, 14, 76],
);
const cash = { icon: 'draw:banknotes', at: 'handRight', size: 90 } as const;

/** He comes with his wages. */
const breadwinner = person('father', {
  ...HUSBAND,
  mood: 'happy',
  slots: { cash },
  acts: { animation: { motion: 'give', mood: 'happy' } },
});
/** He has given everything away. */
const ruined = (line: string, next: string, hairColor: 'brown' | 'grey' = 'brown') =>
  person('father', {
    hairColor,
    wears: 'rags',
    mood: 'sad',
    slots: { huzi: { look: 'beard', color: hairColor } },
    acts: { [`at_${line}`]: { motion: 'pray', mood: 'cry' }, [`at_${next}`]: { motion: 'still', mood: 'shocked' } },
  });

/** The little brother when he is grown. */
const TOUGH = {
  hair: 'spiky',
  hairColor: 'blonde',
  wears: 'hoodie',
  color: 'black',
  mood: 'smug',
  slots: { mojing: { look: 'sunglasses' }, lianzi: { look: 'necklace' } },
} as const;

const signature = drawing(
  () => path('M4 20 q10 -26 14 0 t14 -4 t14 4 t16 -8', 'none', 'stroke="#2f5fb0" stroke-width="5"'),
  () => ({ x: 0, y: 0, width: 68, height: 30 }),
);

/** The letter looks out of it. */
const pocket = drawing(() => rect(-34, -24, 68, 50, '#3d3654', 8) + line('-28,-14 28,-14', '#6a6288', 5));

const half = (side: -1 | 1, view: ReturnType<typeof backdrop>, place = {}) =>
  window([372, COVERED.height], { view: picture(view) }, { at: [side * RIGHT, 0], ...place });
const money = (x: number) => picture('banknotes', { at: [x, -590], size: 124, hidden });
/** People who speak in the message box, and their voices. */
const PEOPLE = {
  老婆: 'woman',
  丈夫: 'man',
  婆婆: 'oldWoman',
  弟弟: 'boy',
  前夫: 'man',
  妈妈: 'woman',
  女儿: 'girl',
  护士: 'woman',
} as const;
/** Words on what is tried across the border. */
const HIS = ['', '妈妈：他的钱，我一分不要'] as const;
const ENOUGH = ['', '婆婆：妈有了，别光想着妈'] as const;
const HERS = ['', '妈妈：我挣的钱，他弟别想花'] as const;

export default story({
  id: 25784,
  name: '婆婆六十生二胎',
  title: '帮她过上好日子',
  closes: '1404',
  levelType: '搞笑',
  view: { at: [0, 30], width: 740 },
  sounds: {
    chouti: { sound: 'box' },
    xie: { sound: 'scratch' },
    qian: { sound: 'coins' },
    kick: { sound: 'hit' },
    zhi: { sound: 'page' },
  },
  bubbles: {
    nodeTalk: { at: [225, 85], who: 'popo', tail: 'right', mood: 'happy' },
    nodeTalk2: { at: [-95, 165], who: 'laogong' },
    nodeTalk3: { at: [-180, -60], who: 'ba3' },
  },
  teller: PEOPLE,
  messageAt: [0, 235],
  lines: {
    start: ['nodeTalk', '妈六十了，刚给你们添了个弟弟'],
    start2: ['nodeTalk2', '他还小，你让让他，别老看抽屉'],
    qian: ['', '老婆：签好了，比签快递还顺手'],
    rang: ['', '老婆：行，我让，连你也一块让给他'],
    // The right way, on the left.
    '201': ['', '前夫：妈，工资全在这，都给弟弟花'],
    '501': ['', '前夫：妈，我又借了点，别苦着弟弟'],
    '1401': ['nodeTalk3', '弟，哥没钱了，上你这住两天'],
    '1402': ['', '弟弟：哥，我还小，你让让我'],
    // On the right.
    kou: ['', '女儿：妈，有人托我捎封信给你'],
    not_12: ['', '妈妈：房子不急，先把孩子养大'],
    not_13: ['', '妈妈：我不急，最后再给我'],
    '1403': ['', '前夫：老婆，我知道错了，让我回来吧'],
    '1404': ['', '妈妈：他还小，你让让他'],
    // They stay together.
    '1501': ['', '丈夫：老婆，发工资了，先紧着弟弟'],
    di4: ['', '婆婆：他喝了进口奶，打嗝都是外语'],
    po4: ['', '婆婆：妈办张美容卡，他不能有个老妈'],
    '1801': ['', '丈夫：老婆，弟弟上名校，再洗两盆'],
    di5: ['', '弟弟：嫂子，校服脏了，买新的吧'],
    po5: ['', '婆婆：妈去开家长会，老师喊我太奶奶'],
    '2201': ['', '丈夫：弟，哥老了，来投奔你'],
    '2202': ['', '弟弟：哥，我才二十六，还小，你让让我'],
    // She lets grandmother go first, and it was a false alarm.
    '22': ['', '护士：不是怀孕，是吃撑了'],
    '2301': ['', '丈夫：老婆真懂事，省下的都给弟弟'],
    di8: ['', '婆婆：三个奶瓶轮着喝，他忙得很'],
    po8: ['', '婆婆：拍了亲子照，师傅夸我孙子俊'],
    '2801': ['', '丈夫：弟，哥没孩子，就指望你了'],
    '2802': ['', '弟弟：不行，妈又生了，他还小'],
  },
  vain: {
    laopo: { moveBi: ['', '老婆：手心写不下，写纸上'], else: ['', '老婆：抽屉里那支笔，我留好久了'] },
    after_qian: { laopo: ['', '老婆：字都签了，他还在看弟弟'] },
    laogong: ['nodeTalk2', '你看他，连头发都没长齐'],
    popo: ['nodeTalk', '妈不偏心，妈就是疼小的'],
    ma: { left: HIS },
    hai: { left: HIS, right: ['', '女儿：我够花了，看看家里缺啥'] },
    fang: { left: HIS },
    ying: { right: HERS, left: ['', '婆婆：他喝饱了，看看别的'] },
    po2: { right: HERS, left: ENOUGH },
    po3: { right: HERS, left: ENOUGH },
    cai: { right: HERS, left: ['', '婆婆：够吃了，再上桌子要塌'] },
    di: { right: HERS },
    wa4: ['', '丈夫：他还小，咱闺女让让他'],
    qi4: ['', '丈夫：他还小，老婆你让让他'],
    wa5: ['', '丈夫：他还小，咱闺女再让让他'],
    qi5: ['', '丈夫：他还小，老婆你再让让他'],
    qi8: ['', '丈夫：他还小，老婆你让让他'],
  },
  steps: [
    {
      id: 1,
      tips: '点击抽屉，|拖动笔到纸上，再|拖动协议给左边夫妻',
      errorTips: '您的操作已失误，正确操作为【点击抽屉，拖动笔到纸上，再拖动协议给左边夫妻】',
    },
    { id: 2, tips: '左边：拖动钱给宝宝', says: ['', '婆婆：奶粉一喝，胖得抱不动了'] },
    { id: 3, tips: '左边：拖动钱给婆婆', says: ['', '婆婆：买件貂，抱出去不能像他奶奶'] },
    { id: 4, tips: '左边：拖动钱到凉菜', says: ['', '婆婆：上热菜了，他没牙，妈替他吃'] },
    { id: 5, tips: '左边：拖动钱给宝宝', says: ['', '弟弟：哥，这身西装我就穿一天'] },
    { id: 6, tips: '左边：拖动钱给弟弟', says: ['', '弟弟：名校就是好，作业有人代写'] },
    { id: 7, tips: '左边：拖动钱给弟弟', says: ['', '弟弟：书不念了，我要当大哥'] },
    { id: 8, tips: '右边：拖动钱给妈妈', says: ['', '妈妈：我去做保洁，她自己学会站了'] },
    { id: 9, tips: '右边：拖动钱给站着的宝宝', says: ['', '女儿：妈，我长高了，能帮你擦桌子'] },
    { id: 10, tips: '右边：拖动钱给小女孩', says: ['', '女儿：妈，我毕业了，学费还有找零'] },
    { id: 11, tips: '右边：拖动钱给毕业的女儿', says: ['', '女儿：公司开张了，保洁是我亲妈'] },
    { id: 12, tips: '右边：拖动钱到破房子', says: ['', '女儿：房子修好了，下雨不用打伞了'] },
    { id: 13, tips: '右边：拖动钱给妈妈', says: ['', '妈妈：这裙子好，走一圈地就拖完了'] },
    {
      id: 14,
      tips: '右边：上滑女儿的口袋，|拖动相亲信给妈妈',
      says: ['', '妈妈：相亲呀，小伙子会拖地吗'],
    },
  ],
  game: {
    scene: group({
      map1: group({
        ting: picture(backdrop('livingRoom')),
        area101: area([330, 470], { at: [-180, -70] }),
        laopo: figure(
          person('woman', {
            ...WIFE,
            wears: 'sundress',
            color: 'pink',
            mood: 'worried',
            slots: { duzi: { look: 'roundBelly', color: 'pink' } },
            acts: {
              at_start2: { motion: 'still', mood: 'shocked' },
              at_qian: { motion: 'nod', mood: 'smug' },
              at_rang: { motion: 'give', mood: 'happy' },
            },
          }),
          { at: [-265, -280], scale: 0.78 },
        ),
        laogong: figure(
          person('father', {
            ...HUSBAND,
            acts: {
              at_start2: { motion: 'pray', mood: 'happy' },
              at_rang: { motion: 'still', mood: 'shocked' },
            },
          }),
          { at: [-100, -280], scale: 0.78 },
        ),
        popo: figure(
          person('oldWoman', {
            color: 'red',
            mood: 'joy',
            slots: { bao: BUNDLE },
            acts: { at_start: { motion: 'nod', mood: 'joy' } },
          }),
          { at: [235, -290], scale: 0.82 },
        ),
        gui1: picture('drawers', { stands: [80, -480], size: 190 }),
        click101: area(
          [200, 80],
          { at: [80, -325] },
          { jiao: picture('sheet', { at: [40, 22], size: 46, angle: 20 }) },
        ),
        gui2: picture(drawProp('drawers', { open: 1 }), { stands: [80, -480], size: 190, hidden }),
        zhi: picture('sheet', { at: [40, -265], size: 110, hidden }),
        moveBi: picture('icon:pen', { at: [140, -275], size: 96, hidden }),
        move101: picture(
          'sheet',
          { at: [80, -265], size: 130, hidden },
          {
            zi: words('离婚\n协议', { letters: 32, color: '#b3173f' }, { at: [0, 18] }),
            ming: picture(signature, { at: [2, -47], size: 52 }),
          },
        ),
        click102: button('都养，我多打份工', [340, 92], { at: [-180, -585], hidden }, { letters: 32 }),
        click103: button('妈，您先请', [340, 92], { at: [180, -585], hidden }, { letters: 32 }),
      }),
      map2: group(
        {
          left1: group({
            jia1: half(-1, backdrop('room')),
            po2: figure(
              person('oldWoman', {
                color: 'red',
                slots: { after_3: { wear: 'coat', color: 'brown', length: 0.45, hidden } },
                acts: { at_3: { motion: 'dance', mood: 'smug' }, at_4: { motion: 'eat', mood: 'joy' } },
              }),
              { at: [-290, FLOOR], scale: SMALL },
            ),
            ying: figure(
              person('baby', {
                slots: { before_2: { body: 'normal' }, after_2: { body: 'round', hidden } },
                acts: { animation: { motion: 'cry', mood: 'cry' }, at_2: { motion: 'happy', mood: 'joy' } },
              }),
              { at: [-95, FLOOR], scale: 0.85 },
            ),
            zhuo: picture('table', { stands: [-190, -525], size: 270 }),
            cai: area(
              [270, 130],
              { at: [-190, -390] },
              {
                before_4: group({
                  liang1: picture('greens', { stands: [-60, 0], size: 100 }),
                  liang2: picture('porridge', { stands: [60, 0], size: 100 }),
                }),
                after_4: group(
                  {
                    re1: picture('roastChicken', { stands: [-65, 0], size: 120 }),
                    re2: picture('icon:lobster', { stands: [60, 0], size: 110 }),
                  },
                  { hidden },
                ),
              },
            ),
          }),
          left2: group(
            {
              jia2: half(-1, backdrop('livingRoom')),
              po3: figure(
                person('oldWoman', {
                  color: 'red',
                  mood: 'smug',
                  slots: { diao: { wear: 'coat', color: 'brown', length: 0.45 }, lian: { look: 'necklace' } },
                  acts: { at_6: { motion: 'clap', mood: 'joy' }, at_7: { motion: 'still', mood: 'shocked' } },
                }),
                { at: [-295, FLOOR], scale: SMALL },
              ),
              di: area(
                [230, 430],
                { at: [-130, -200] },
                {
                  di1: figure(person('baby', { build: 'round', mood: 'joy' }), { at: [0, -200], scale: 0.85 }),
                  di2: figure(person('boy', { wears: 'suit', color: 'white', mood: 'smug' }), {
                    at: [0, -200],
                    scale: 0.85,
                    hidden,
                  }),
                  di3: figure(
                    person('schoolboy', {
                      hairColor: 'brown',
                      mood: 'smug',
                      slots: { jing: { look: 'glasses' }, mao: { look: 'graduateHat' } },
                    }),
                    { at: [0, -200], scale: 0.95, hidden },
                  ),
                  dage: figure(
                    person('man', { ...TOUGH, acts: { animation: { motion: 'handsOnHips', mood: 'smug' } } }),
                    {
                      at: [0, -200],
                      scale: 0.72,
                      hidden,
                    },
                  ),
                },
              ),
            },
            { hidden },
          ),
          left3: group(
            {
              jia3: half(-1, backdrop('street', 'evening')),
              ba3: figure(ruined('1401', '1402'), { at: [-300, -430], scale: 0.7 }),
              laoda: figure(
                person('man', { ...TOUGH, acts: { animation: 'idle', ti: { motion: 'kick', mood: 'angry' } } }),
                {
                  at: [-110, -430],
                  scale: 0.78,
                },
              ),
            },
            { hidden },
          ),
          ba2: figure(breadwinner, { at: [-560, -745], scale: 0.78 }),
          leftCutscene: cover({ at: [-RIGHT, 0], size: [378, COVERED.height], hidden }),
          right1: group({
            before_12: half(1, backdrop('garage', 'evening')),
            after_12: half(1, backdrop('livingRoom'), { hidden }),
            fang: area(
              [330, 250],
              { at: [RIGHT, 200] },
              {
                po12: group({
                  feng: picture('crack', { at: [-40, 30], size: 130 }),
                  lou: picture('leak', { at: [70, -10], size: 90 }),
                }),
              },
            ),
            ma: area(
              [170, 420],
              { at: [105, -150] },
              {
                ma1: figure(
                  person('woman', { ...WIFE, wears: 'casual', color: 'grey', mood: 'worried', slots: { bao: BUNDLE } }),
                  { at: [0, -180], scale: SMALL },
                ),
                ma2: figure(
                  person('woman', {
                    ...WIFE,
                    wears: 'overalls',
                    mood: 'happy',
                    slots: { tuo: { icon: 'draw:mop', at: 'handRight', size: 190, turn: 180, grip: [0.16, 0.84] } },
                    acts: { animation: { motion: 'wipe', mood: 'happy' } },
                  }),
                  { at: [0, -180], scale: SMALL, hidden },
                ),
                ma3: figure(
                  person('woman', {
                    hair: 'wavy',
                    hairColor: 'brown',
                    wears: 'evening',
                    mood: 'joy',
                    slots: { lian: { look: 'necklace' } },
                    acts: { at_14: { motion: 'idle', mood: 'shy' } },
                  }),
                  { at: [0, -180], scale: SMALL, hidden },
                ),
              },
            ),
            hai: area(
              [160, 420],
              { at: [285, -150], hidden },
              {
                hai1: figure(person('baby', { wears: 'sundress', mood: 'joy', slots: { mao: { look: 'bowHat' } } }), {
                  at: [0, -180],
                  scale: 0.75,
                }),
                hai2: figure(person('girl', { mood: 'joy', acts: { animation: { motion: 'wipe', mood: 'joy' } } }), {
                  at: [0, -180],
                  scale: 0.75,
                  hidden,
                }),
                hai3: figure(
                  person('woman', {
                    hair: 'twinTails',
                    hairColor: 'brown',
                    wears: 'school',
                    mood: 'joy',
                    slots: { mao: { look: 'graduateHat' } },
                    acts: { animation: { motion: 'jump', mood: 'joy' } },
                  }),
                  { at: [0, -180], scale: 0.6, hidden },
                ),
                hai4: figure(person('woman', { hair: 'bun', hairColor: 'brown', wears: 'suit', mood: 'happy' }), {
                  at: [0, -180],
                  scale: SMALL,
                  hidden,
                }),
              },
            ),
            USlide14: area(
              [100, 100],
              { at: [306, -215], hidden },
              {
                xin: picture('icon:love-letter', { size: 60 }),
                pocket: picture(pocket, { at: [0, -22] }),
              },
            ),
            move14: picture('icon:love-letter', { at: [320, -130], size: 100, hidden }),
          }),
          feng2: picture(cover().art!, { size: [8, COVERED.height] }),
          left: group({
            moveQian1: money(-310),
            moveQian2: money(-190),
            moveQian3: money(-70),
            moveQian4: money(-190),
            moveQian5: money(-190),
            moveQian6: money(-190),
          }),
          right: group({
            moveQian8: money(RIGHT),
            moveQian9: money(RIGHT),
            moveQian10: money(RIGHT),
            moveQian11: money(RIGHT),
            moveQian12: money(RIGHT),
            moveQian13: money(RIGHT),
          }),
        },
        { hidden },
      ),
      map3: group(
        {
          haozhai: picture(backdrop('livingRoom')),
          ba1301: figure(ruined('1403', '1404'), { at: [-560, -480], scale: 0.85 }),
          ma1301: figure(
            person('woman', {
              hair: 'wavy',
              hairColor: 'brown',
              wears: 'evening',
              mood: 'happy',
              slots: { lian: { look: 'necklace' } },
              acts: { at_1404: { motion: 'point', mood: 'smug' } },
            }),
            { at: [-30, -480], scale: 0.85 },
          ),
          xiaohuo: figure(
            person('man', {
              hair: 'spiky',
              wears: 'chef',
              mood: 'happy',
              slots: { tuo: { icon: 'draw:mop', at: 'handRight', size: 190, turn: 180, grip: [0.16, 0.84] } },
              acts: { animation: { motion: 'wipe', mood: 'happy' }, at_1404: { motion: 'wave', mood: 'shy' } },
            }),
            { at: [200, -480], scale: 0.85 },
          ),
        },
        { hidden },
      ),
      map4: group(
        {
          jia4: picture(backdrop('room')),
          qi4: figure(person('woman', { ...WIFE, color: 'pink', pose: 'crouch', mood: 'worried' }), {
            at: [-280, FLOOR],
            scale: 0.72,
          }),
          wa4: figure(person('baby', { mood: 'bored', wears: 'tshirt', color: 'grey' }), {
            at: [-130, -420],
            scale: 0.75,
          }),
          pen4: picture(drawProp('basin', { full: 1 }), { stands: [-272, -385], size: 140 }),
          di4: figure(
            person('baby', {
              mood: 'hungry',
              slots: { after_di4: { icon: 'baby-bottle', at: 'handRight', size: 100, hidden } },
              acts: { at_di4: { motion: 'dance', mood: 'joy' } },
            }),
            { at: [100, -400], scale: 0.9 },
          ),
          po4: figure(
            person('oldWoman', {
              color: 'red',
              slots: { after_po4: { look: 'makeup', hidden } },
              acts: { at_po4: { motion: 'dance', mood: 'smug' } },
            }),
            { at: [265, FLOOR], scale: 0.75 },
          ),
          ba4: figure(breadwinner, { at: [-560, -420], scale: 0.85 }),
          map4Money: group({ moveQian41: money(-80), moveQian42: money(80) }),
        },
        { hidden },
      ),
      map5: group(
        {
          jia5: picture(backdrop('room', 'evening')),
          qi5: figure(person('woman', { ...WIFE, wears: 'overalls', pose: 'crouch', mood: 'sad' }), {
            at: [-280, FLOOR],
            scale: 0.72,
          }),
          wa5: figure(person('girl', { mood: 'bored', wears: 'casual', color: 'grey' }), {
            at: [-130, -420],
            scale: 0.75,
          }),
          pen5: picture(drawProp('basin', { full: 1 }), { stands: [-272, -385], size: 140 }),
          di5: figure(
            person('schoolboy', {
              hairColor: 'brown',
              mood: 'smug',
              slots: { before_di5: { look: 'stained' }, after_di5: { wear: 'coat', color: 'navy', hidden } },
              acts: { at_di5: { motion: 'handsOnHips', mood: 'smug' } },
            }),
            { at: [100, -400], scale: 0.85 },
          ),
          po5: figure(
            person('oldWoman', {
              color: 'red',
              slots: { after_po5: { look: 'necklace', hidden } },
              acts: { at_po5: { motion: 'clap', mood: 'joy' } },
            }),
            { at: [265, FLOOR], scale: 0.75 },
          ),
          ba5: figure(breadwinner, { at: [-560, -420], scale: 0.85 }),
          map5Money: group({ moveQian51: money(-80), moveQian52: money(80) }),
        },
        { hidden },
      ),
      map6: group(
        {
          jie6: picture(backdrop('street')),
          ba6: figure(ruined('2201', '2202', 'grey'), { at: [-560, -480], scale: 0.85 }),
          di6: figure(
            person('man', { ...TOUGH, acts: { animation: 'idle', at_2202: { motion: 'no', mood: 'smug' } } }),
            {
              at: [170, -480],
              scale: 0.9,
            },
          ),
        },
        { hidden },
      ),
      map7: group(
        {
          yiyuan: picture(backdrop('hospital')),
          hushi: figure(
            person('nurse', {
              slots: { dan: { icon: 'draw:sheet', at: 'handRight', size: 80 } },
              acts: { animation: { motion: 'give', mood: 'neutral' } },
            }),
            {
              at: [60, -480],
              scale: 0.9,
            },
          ),
        },
        { hidden },
      ),
      map8: group(
        {
          jia8: picture(backdrop('room')),
          qi8: figure(person('woman', { ...WIFE, color: 'pink', mood: 'sad' }), { at: [-270, FLOOR], scale: 0.72 }),
          di8: figure(
            person('baby', {
              build: 'fat',
              slots: { after_di8: { icon: bottles, at: 'chest', size: 130, dy: 30, z: 95, hidden } },
              acts: { at_di8: { motion: 'dance', mood: 'joy' } },
            }),
            { at: [100, -400], scale: 0.9 },
          ),
          po8: figure(
            person('oldWoman', {
              color: 'red',
              slots: { after_po8: { icon: 'camera', at: 'handRight', size: 100, hidden } },
              acts: { at_po8: { motion: 'thumbsUp', mood: 'joy' } },
            }),
            { at: [265, FLOOR], scale: 0.75 },
          ),
          ba8: figure(breadwinner, { at: [-560, -420], scale: 0.85 }),
          map8Money: group({ moveQian81: money(-80), moveQian82: money(80) }),
        },
        { hidden },
      ),
      map9: group(
        {
          jia9: picture(backdrop('livingRoom')),
          ba9: figure(ruined('2801', '2802', 'grey'), { at: [-560, -480], scale: 0.85 }),
          di9: figure(
            person('man', { ...TOUGH, acts: { animation: 'idle', at_2802: { motion: 'point', mood: 'smug' } } }),
            {
              at: [90, -480],
              scale: 0.88,
            },
          ),
          po9: figure(person('oldWoman', { hairColor: 'white', color: 'red', mood: 'joy', slots: { bao: BUNDLE } }), {
            at: [560, -480],
            scale: 0.9,
          }),
        },
        { hidden },
      ),
    }),
  },
});
