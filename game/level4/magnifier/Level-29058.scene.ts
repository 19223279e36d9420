// A new hotel, and the receptionist lets nothing leave: no lamp, no curtain, no
// bed. When all is back in its room, the hotel next door asks after its furniture.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

/**
 * Lets slots and pictures use the shorthand property `hidden`. Each slot marked with it is named
 * in some `shows`: a secret brings it out, or, for `dianhua`, the act `at_win3` does. Slots that a
 * secret takes away, such as `pi` and `gao`, start without it. The other hidden things have keys
 * starting with `after_`, which name the moment they appear. A new hidden slot therefore needs a
 * matching `shows`, or nothing in this scene would reveal it.
 */
const hidden = true;
/** Only whoever has taken something laughs when he is let go. */
const THANKS = { spared: { motion: 'wave', mood: 'happy' } } as const;

/**
 * Secrets are numbered by position: check, person, secret. So 313 is the hat in the third check,
 * and `after_found_313` puts a top hat on the counter once it is found. Inserting or reordering
 * secrets shifts `spot513`, `before_found_513`, `at_found_513` and the playthroughs. `right`
 * indexes `buttons` from 0, so 1 means 放回去. A secret with `deeper` comes after the one that
 * uncovers it, as 114 follows the shawl 113. Those with `private` must stay untouched to win. The
 * sleeper in `front` repeats the `reacts` moods, so change both together, and move 513's `where`
 * along with him.
 */
export default underGlass({
  id: 29058,
  name: '一个都别放过',
  title: '退房检查，别让东西溜走',
  touchedInPart: ['spot513'], // the glass may still lie over it
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  isFinal: true,
  reacts: {
    caught: ['stomp', 'cry'],
    innocent: ['stomp', 'cry'],
    wronged: ['angry', 'angry'],
    spared: ['laugh', 'evil'],
  },
  buttons: ['慢走', '放回去'],
  voice: 'man',
  bubbles: {
    talk1: { at: [-230, 110], who: 'mainSk' },
    talk2: { at: [120, 140], who: 'after_win2', tail: 'right' },
  },
  lines: {
    start: ['talk1', '开业第一天，客人们走得真沉'],
    start2: ['talk1', '谁要走，先让我照一照'],
    nothing: ['one', '那是我自己的，从小带到大'],
    early: ['one', '你都没照全，凭啥拦我'],
    no: ['talk1', '慢走，咦，屋里怎么有回音'],
    lose: ['talk1', '没查对，酒店空了，隔壁满了'],
    win: ['talk1', '一样没少，全放回去了'],
    win2: ['talk2', '我是隔壁酒店的，来认认东西'],
    win3: ['talk1', '老板，快，假装停电'],
  },
  checks: [
    {
      hello: ['talk1', '八零一，这裙子真飘逸'],
      people: [
        {
          who: person('beauty', {
            color: 'red',
            slots: {
              pi: { look: 'shawl', color: 'white' },
              gan: { icon: 'draw:curtains', at: 'chest', size: 250, dy: 120, z: 90, hidden },
              deng: { icon: 'light-bulb', at: 'head', size: 100, hidden },
              pai: { icon: 'label', at: 'chest', size: 80, dy: 10, z: 95, hidden },
            },
          }),
          secrets: [
            { name: '裙子', at: 'legs', shows: ['gan'], act: ['dance', 'shy'], says: '昨晚它还挂在窗上，它求我的' },
            { name: '发饰', at: 'head', shows: ['deng'], act: ['still', 'worried'], says: '头上这个，有点烫' },
            { name: '披肩', at: 'chest', by: 'left', hides: ['pi'], says: '这是浴巾，我是说，披肩' },
            {
              name: '胸前',
              at: 'chest',
              deeper: '披肩还披着呢',
              shows: ['pai'],
              act: ['still', 'shy'],
              says: '吊牌忘剪了，借我把剪刀',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '怪不得八楼，全街都看得见'],
    },
    {
      hello: ['talk1', '八零二，老爷子，走路叮当响'],
      people: [
        {
          who: person('oldMan', {
            acts: THANKS,
            slots: {
              ban: { icon: 'wrench', at: 'handRight', size: 100, hidden },
              ma: { icon: 'draw:faucet', at: 'handLeft', size: 110, hidden },
              xin: { icon: 'love-letter', at: 'chest', size: 84, dy: 50, z: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '左边的手',
              at: 'left',
              shows: ['ma'],
              act: ['give', 'neutral'],
              says: '坏的那个，新的我给你们装上了',
            },
            { name: '右边的手', at: 'right', shows: ['ban'], act: ['wipe', 'happy'], says: '门也不响了，床腿也垫了' },
            {
              name: '怀里的信',
              at: 'belly',
              private: ['老伴写的，姑娘别看', '您的操作已失误，不能看老爷子的信'],
              shows: ['xin'],
              act: ['hugSelf', 'love'],
              says: '她说，修好就回家，汤热着',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '大爷，您明天还住吗'],
      no: ['talk1', '别放回去，放回去又漏了'],
    },
    {
      hello: ['talk1', '八零三，您入住时没肚子'],
      people: [
        {
          who: person('boss', {
            color: 'brown',
            slots: {
              gao: { icon: 'top-hat', at: 'head', size: 120 },
              rong: { icon: 'draw:pillow', at: 'head', size: 110, hidden },
              zhen: { icon: 'draw:pillow', at: 'chest', size: 160, dy: 60, z: 90, hidden },
              hu: { icon: 'draw:kettle', at: 'handLeft', size: 110, hidden },
            },
          }),
          secrets: [
            { name: '肚子', at: 'belly', shows: ['zhen'], act: ['hugSelf', 'shy'], says: '早饭自助，多吃了两个枕头' },
            { name: '左边的手', at: 'left', shows: ['hu'], act: ['still', 'worried'], says: '水还没开，我带着它等' },
            {
              name: '帽子到柜台',
              at: 'head',
              where: [123, 125, 120, 110],
              takeOff: 'before_lose',
              hides: ['gao'],
              says: '别摘，里面有早饭',
            },
            {
              name: '头顶',
              at: 'head',
              deeper: '帽子先放柜台上',
              shows: ['rong'],
              act: ['coverEyes', 'shy'],
              says: '羽绒的，这个最软',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '吐出来，还有一个羽绒的'],
    },
    {
      hello: ['talk1', '八零四，带孩子的，真不容易'],
      people: [
        {
          who: person('mother', {
            acts: THANKS,
            color: 'teal',
            slots: {
              wa: { icon: 'teddy-bear', at: 'handRight', size: 120, hidden },
              tie: { icon: 'framed-picture', at: 'handLeft', size: 120, hidden },
              zhang: { icon: 'ledger', at: 'chest', size: 84, dy: 50, z: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '右边的手',
              at: 'right',
              shows: ['wa'],
              act: ['hugSelf', 'worried'],
              says: '熊是自己的，它住店没登记',
            },
            {
              name: '左边的手',
              at: 'left',
              shows: ['tie'],
              act: ['give', 'shy'],
              says: '儿子画墙上了，我买了框，送你们',
            },
            {
              name: '怀里的本子',
              at: 'belly',
              private: ['账本，别看，我会哭', '您的操作已失误，不能看客人的账本'],
              shows: ['zhang'],
              act: ['cry', 'cry'],
              says: '住一晚，吃三个月咸菜',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '孩子的画挂大堂，比原来那幅好'],
      no: ['talk1', '别放回去，墙上还有一幅呢'],
    },
    {
      hello: ['talk1', '八零五的两位，怎么还没睡醒'],
      people: [
        {
          who: person('clerk', {
            color: 'grey',
            mood: 'sleepy',
            slots: {
              chuang: { icon: 'draw:bed', at: 'behind', size: 430, hidden },
              pai: { icon: 'draw:sign', drawn: { text: '酒店' }, at: 'handRight', size: 110, dx: -24, hidden },
            },
          }),
          secrets: [
            { name: '背后', at: 'behind', shows: ['chuang'], act: ['carry', 'sleepy'], says: '我没醒，是床跟着我走的' },
            {
              name: '右边的手',
              at: 'right',
              shows: ['pai'],
              act: ['coverEyes', 'shy'],
              says: '还有你们招牌，留个纪念',
            },
            {
              name: '旁边的被子',
              at: 'all',
              by: 'up',
              where: [295, -250, 150, 230],
              deeper: '先看看我背后是啥',
              act: ['shake', 'shocked'],
              says: '被子里还裹着他，我也不认识',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '床放回去，人也放回去'],
    },
  ],
  front: {
    after_4: group({ before_5: figure(person('boy'), { at: [300, -385], scale: 0.78 }) }, { hidden }),
    after_5: group(
      {
        before_end: figure(
          person('man', {
            wears: 'pyjamas',
            mood: 'asleep',
            slots: { before_found_513: { icon: 'draw:quilt', at: 'feet', size: 190, dy: -40, z: 95 } },
            acts: {
              animation: { motion: 'still', mood: 'asleep' },
              at_5: { motion: 'still', mood: 'asleep' },
              at_found_513: { motion: 'still', mood: 'shocked' },
              at_caught: { motion: 'stomp', mood: 'cry' },
              at_innocent: { motion: 'stomp', mood: 'cry' },
              at_wronged: { motion: 'angry', mood: 'angry' },
              at_spared: { motion: 'laugh', mood: 'evil' },
            },
          }),
          { at: [295, -370], scale: 0.8 },
        ),
      },
      { hidden },
    ),
  },
  game: {
    place: picture(backdrop('livingRoom', 'evening')),
    after_lose: picture(backdrop('room', 'evening'), { hidden }),
    before_lose: picture(
      'counter',
      { stands: [-230, -270], size: 260 },
      { after_found_313: picture('icon:top-hat', { at: [-85, 96], size: 84, hidden }) },
    ),
    mainSk: figure(
      person('woman', {
        wears: 'suit',
        color: 'wine',
        hair: 'bun',
        slots: { dianhua: { icon: 'mobile-phone', size: 60, hidden } },
        acts: {
          at_next: 'idle',
          at_caught: { motion: 'nod', mood: 'joy' },
          at_innocent: { motion: 'nod', mood: 'joy' },
          at_wronged: { motion: 'still', mood: 'worried' },
          at_spared: 'wave',
          at_lose: { motion: 'cry', mood: 'cry' },
          at_win: { motion: 'clap', mood: 'joy' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'phone', mood: 'scared', shows: ['dianhua'] },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win2: figure(
      person('man', {
        wears: 'suit',
        color: 'navy',
        slots: { dan: { icon: 'clipboard', at: 'handRight', size: 100 } },
        acts: { animation: 'lookAround' },
      }),
      { at: [120, -395], scale: 0.94, hidden },
    ),
  },
});
