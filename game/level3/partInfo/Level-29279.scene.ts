// Eleven Swiss rolls and a family. Mother has cut them, and always
// says that she isn't hungry. Somebody might give her all of them.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { feeding, trayScene } from './partInfo.scene.ts';

/**
 * The feet of the two rows, 220 apart, with the front one lower. Parents and daughter stand at the
 * back; son, dog, cat and mouse in front. The nightstand, door and fridge repeat -225 as a plain
 * number, and the areas that catch a roll have heights of their own: mother's is at -55, 170 above
 * her feet, and the cat's at -380, 65 above its feet. Moving a row therefore means moving those
 * too, or a roll dropped on somebody would miss.
 */
const [BACK, FRONT] = [-225, -445];
/**
 * The constant's name doubles as the key, so it can't be renamed alone. The groups named `after_`
 * plus an opener start with it and stand where the closed thing stood, as `after_men` does at
 * 200,-225. Places inside a group count from the group: the roll in the fridge, at 0,150 within
 * 320,-225, lies at 320,-75.
 */
const hidden = true;
/**
 * Makes somebody who can be seen with a roll. The number given with a person or animal has to be
 * the id of the step whose `who` names that figure: 4 is the farmer, 5 the mouse behind the
 * cheese, 9 the god of wealth. A wrong number would tie the roll to another one's step. Spider,
 * snowman and fridge are plain pictures and can't hold anything, so for 7, 10 and 12 there are
 * separate rolls named `after_7`, `after_10` and `after_12`. Slots and acts of one's own, like
 * mother's belly, are set on the person before it is passed in.
 */
const fed = feeding('draw:swissRoll');

/**
 * Eleven rolls meet twelve areas: ids 1 to 11 are the eaters, and 12 is the fridge, a wrong place
 * that has `errorTips` and an empty tip. An area with `behind` waits for its opener. The mouse
 * takes the longest way: the drawer yields the cheese, the cheese goes to the hole, and
 * `after_nailao` comes out. Mother's area has no `behind`, so that all eleven can go to her
 * without opening anything, which is the second way to win. The endings `win`, `none` and `all`
 * each have lines here and an act of the same name on one of the parents.
 */
export default trayScene({
  id: 29279,
  name: '分配瑞士卷',
  title: '分完十一个瑞士卷',
  loses: { at: 'end' },
  TimerNum: 180,
  levelType: '暖心',
  view: { at: [0, -55], width: 740 },
  bubbles: {
    talk1: { at: [0, 95], who: 'motherSk' },
    talk2: { at: [-145, 95], who: 'fatherSk' },
    talk3: { at: [105, 60], who: 'daughterSk', tail: 'right' },
  },
  lines: {
    start: ['talk1', '刚切好的，你们先吃，我不饿'],
    again: ['talk1', '还给我？那我可真吃了'],
    only: ['talk1', '又给我？我真不饿，嗝'],
    others: ['talk1', '又给我？还有人没吃上呢'],
    nobody: ['talk2', '别浪费，看看谁还没吃上'],
    hole: ['talk2', '洞里没动静，它在等奶酪吧'],
    win: ['talk2', '终于全部吃完了，谁也没少', 2.5],
    win2: ['talk1', '头一回，我不用等你们吃剩的'],
    none: ['talk1', '凭什么老娘不配吃了', 2.5],
    hungry: ['', '还有人没吃上', 1.5],
    all: ['talk1', '老娘已经吃成了瑞士卷怪了', 2.5],
    all2: ['talk3', '妈，你手里还有一个'],
  },
  vain: {
    before_nailao: { dong: 'hole' },
    men: { brought: ['talk2', '门关着呢，谁在外面咽口水'] },
    chuanghu: { brought: ['talk2', '窗户关着呢，外面有人在发抖'] },
    shu: { brought: ['talk2', '这书后面，好像有八条腿'] },
    brought: 'nobody',
  },
  tray: { what: 'swissRoll', count: 11, size: 92 },
  openers: {
    chouti: {
      by: 'down',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      stands: [-300, -225],
      size: 100,
    },
    nailao: { by: 'carry', was: 'icon:cheese-wedge', at: [-300, -165], size: 89, behind: 'chouti', onto: 'dong' },
    men: { by: 'double', was: 'door', stands: [200, -225], size: 231 },
    shu: { by: 'double', was: 'icon:books', at: [160, 235], size: 110 },
    chuanghu: { by: 'double', was: 'window', at: [-90, 245], size: 162 },
    bingxiang: { by: 'right', was: 'fridge', stands: [320, -225], size: 222, says: ['talk1', '冰箱里没人，别往里放'] },
  },
  steps: [
    {
      id: 2,
      tips: '拖动一个瑞士卷给妈妈',
      area: [130, 310, { at: [0, -55] }],
      who: 'motherSk',
      says: '我吃中间的？以前都吃边',
      voice: 'woman',
      errorTips: '您已操作失误，瑞士卷要么只给妈妈一个，要么全部都给妈妈',
    },
    {
      id: 1,
      tips: '拖动一个瑞士卷给爸爸',
      area: [130, 310, { at: [-145, -55] }],
      who: 'fatherSk',
      says: '一口一个，别问味道',
    },
    {
      id: 3,
      tips: '拖动一个瑞士卷给女儿',
      area: [120, 190, { at: [105, -110] }],
      who: 'daughterSk',
      says: '我先把它拆开，像卷尺',
      voice: 'girl',
    },
    {
      id: 4,
      tips: '双击门，|拖动一个瑞士卷给农民',
      area: [110, 220, { at: [210, -110] }],
      behind: 'men',
      who: 'farmerSk',
      says: '种了一年小麦，总算见着面了',
    },
    {
      id: 5,
      tips: '下滑抽屉，|拖动奶酪到洞口，|拖动一个瑞士卷给老鼠',
      area: [110, 110, { at: [300, -385] }],
      behind: 'nailao',
      who: 'after_nailao',
      says: '吱，头一回有人请我',
      voice: 'girl',
    },
    {
      id: 6,
      tips: '拖动一个瑞士卷给小狗',
      area: [130, 120, { at: [15, -380] }],
      who: 'dogSk',
      says: '汪，是卷的，我以为是尾巴',
      voice: 'monster',
    },
    {
      id: 7,
      tips: '双击书，|拖动一个瑞士卷给蜘蛛',
      area: [120, 120, { at: [160, 235] }],
      behind: 'shu',
      who: 'spider',
      says: '书都看完了，就差口点心',
      voice: 'girl',
    },
    {
      id: 8,
      tips: '拖动一个瑞士卷给儿子',
      area: [120, 190, { at: [-280, -350] }],
      who: 'sonSk',
      says: '一圈一圈舔，能吃到明天',
      voice: 'boy',
    },
    {
      id: 9,
      tips: '拖动一个瑞士卷给财神爷',
      area: [120, 150, { at: [-285, 180] }],
      who: 'godSk',
      says: '都送钱给我，没人送吃的',
    },
    {
      id: 10,
      tips: '双击窗户，|拖动一个瑞士卷给雪人',
      area: [150, 150, { at: [-90, 250] }],
      behind: 'chuanghu',
      who: 'snowman',
      says: '外面站了三天，你们才开窗',
    },
    {
      id: 11,
      tips: '拖动一个瑞士卷给小猫',
      area: [120, 130, { at: [150, -380] }],
      who: 'catSk',
      says: '喵，我就路过，放地上吧',
      voice: 'girl',
    },
    {
      id: 12,
      tips: '',
      area: [110, 220, { at: [320, -105] }],
      behind: 'bingxiang',
      who: 'motherSk',
      says: '放冰箱，我又舍不得吃了',
      voice: 'woman',
      errorTips: '您已操作失误，瑞士卷不能放进冰箱',
    },
  ],
  game: {
    room: picture(backdrop('room')),
    god: picture(drawProp('poster', { plain: 1, color: 'yellow' }), { at: [-285, 168], size: [130, 190] }),
    godSk: figure(
      fed(
        9,
        person('official', {
          color: 'red',
          mood: 'happy',
          slots: { ingot: { icon: 'draw:ingot', at: 'handLeft', size: 150 } },
        }),
      ),
      {
        at: [-285, 90],
        scale: 0.3,
      },
    ),
    after_chuanghu: group(
      {
        pane: window([140, 140], {
          garden: picture(backdrop('village'), { at: [0, -200] }),
          snowman: picture('icon:snowman', { at: [0, -10], size: 120 }),
        }),
        frame: picture('windowFrame', { size: 160 }),
      },
      { at: [-90, 245], hidden },
    ),
    bookShelf: picture('wallShelf', { at: [160, 175], size: 150 }),
    after_shu: group(
      {
        web: picture('icon:spider-web', { size: 120 }),
        spider: picture('icon:spider', { size: 84 }),
      },
      { at: [160, 235], hidden },
    ),
    after_men: group(
      {
        open: picture(drawProp('door', { open: 1 }), { stands: [0, 0], size: 120 }),
        farmerSk: figure(fed(4, person('farmer', { mood: 'happy' })), { at: [5, 0], scale: 0.48 }),
      },
      { at: [200, -225], hidden },
    ),
    after_bingxiang: group(
      {
        open: picture(drawProp('fridge', { open: 1 }), { stands: [0, 0], size: 115 }),
        after_12: picture('swissRoll', { at: [0, 150], size: 60, hidden }),
      },
      { at: [320, -225], hidden },
    ),
    fatherSk: figure(
      fed(1, person('father', { mood: 'hungry', acts: { at_win: { motion: 'thumbsUp', mood: 'happy' } } })),
      {
        at: [-145, BACK],
        scale: 0.62,
      },
    ),
    motherSk: figure(
      fed(
        2,
        person('mother', {
          wears: 'apron',
          color: 'pink',
          mood: 'happy',
          slots: { after_all: { look: 'roundBelly', hidden } },
          acts: {
            at_all: { motion: 'dance', mood: 'joy' },
            at_none: { motion: 'handsOnHips', mood: 'angry' },
            at_win2: { motion: 'happy', mood: 'love' },
          },
        }),
      ),
      { at: [0, BACK], scale: 0.62 },
    ),
    daughterSk: figure(fed(3, person('girl', { mood: 'hungry' })), { at: [105, BACK], scale: 0.56 }),
    sonSk: figure(fed(8, person('boy', { mood: 'hungry' })), { at: [-280, FRONT], scale: 0.56 }),
    dogSk: figure(fed(6, animal('dog', { mood: 'hungry' })), { at: [15, FRONT], scale: 0.42 }),
    catSk: figure(fed(11, animal('cat', { mood: 'smug' })), { at: [150, FRONT], scale: 0.42 }),
    before_win: group({
      after_10: picture('swissRoll', { at: [-45, 210], size: 50, hidden }),
      after_7: picture('swissRoll', { at: [160, 185], size: 50, hidden }),
    }),
    dong: picture('icon:hole', { at: [300, -400], size: 95 }),
    after_nailao: figure(fed(5, animal('mouse', { mood: 'shocked' })), { at: [300, FRONT], scale: 0.32, hidden }),
  },
});
