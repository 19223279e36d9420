// The levels of a mode on pages, with everything around them that leads to a level or opens more of them.

import { drawIcon, drawUi, type PropName, UI } from '../../../art/index.ts';
import type { ComponentData } from '../../../engine/prefab.ts';
import {
  atEdges,
  FILM_ROOM,
  film,
  filmMark,
  ground,
  page,
  rimmed,
  screen,
  sign,
} from '../../../workshop/kit/interface.ts';
import { area, component, group, type Place, picture, type Thing, window, words } from '../../../workshop/kit/scene.ts';
import type { Items } from '../../common/scene.ts';
import { kindTag, levelPicture } from './levelView_pieces.scene.ts';

/**
 * Handlers made with these belong to the component levelView, so their names have to match its
 * methods; a renamed method must be renamed here too.
 */
const { knob, sticker, tapped } = screen('levelView');
/**
 * A card carries a component of its own, and its taps go there. That component has to sit on the
 * same card, as it does in levelItem.
 */
const item = screen('levelView_levelItemNode');
/**
 * Both unlock buttons send their taps to the component on the group around them in foot, not to
 * levelView.
 */
const unlockAll = screen('levelView_unlockAllNode');

/**
 * The size decides how many cards fit: two of 328 with a gap of 14 make 670, three of 220 with two
 * gaps of 10 make 680, which is the area of layoutNode below.
 */
const CARD = [328, 220] as const;

// ---- a level -------------------------------------------------------------------------------------

/** Without a level it stands for one that is still being made. */
const levelItem = (name: string, ...more: readonly ComponentData[]): Thing =>
  group(
    {
      card: picture(drawUi('levelCard', 120, 120), { at: [0, 0], size: CARD }),
      nowCard: picture(drawUi('levelCard', 120, 120, true), { at: [0, 0], size: CARD, hidden: true }),
      levelNode: group(
        {
          ...levelPicture([0, 27], [308, 146], 24, UI.paper),
          kind: kindTag([-112, 76]),
          lbLevelName: words('', { letters: 28 }, { at: [0, -76], size: [296, 44] }),
          lockNode: picture(drawUi('mark', 'lock'), { at: [0, 28], opacity: 0 }),
          playNode: picture(drawUi('mark', 'play', 'primary'), {
            at: [122, -10],
            hidden: true,
            has: [component('NodeAnimation', { motion: 'beat', size: 9, seconds: 1.4 }), component('common_restNode')],
          }),
          doneNode: picture(drawUi('star', true, 32), { at: [134, 86], opacity: 0 }),
          resetLvNode: group(
            {
              free: picture(drawUi('mark', 'plus', 'faint', 34), { at: [0, 0] }),
              chosenNode: picture(
                drawUi('knob', undefined, 'secondary', 32),
                { at: [0, -2], hidden: true },
                { lbResetLvIndex: words('', { letters: 34, color: UI.paper }, { at: [0, 3], size: [60, 44] }) },
              ),
            },
            { at: [112, 58], size: [100, 100], hidden: true, has: [item.tapped('btnClick_clickResetLv')] },
          ),
        },
        { hidden: true },
      ),
      comingNode: group({
        place: picture(drawUi('toast', 90, 90), { at: [0, 27], size: [308, 146], opacity: 20 }),
        question: words('?', { letters: 90, color: UI.faint }, { at: [0, 30] }),
        lbComing: words('', { letters: 28, color: UI.soft }, { at: [0, -76], size: [296, 44] }),
      }),
    },
    { name, size: CARD, has: [component('levelView_levelItemNode'), item.tapped('btnClick_click'), ...more] },
  );

/**
 * A pattern for one page: layoutNode starts empty and arranges its cards in two columns, and
 * inPageItemNode is the pattern for a card. With resizes off the grid keeps its 670 by 680 however
 * few cards a last page has.
 */
const pageItem = group(
  {
    layoutNode: group(
      {},
      {
        size: [670, 680],
        has: [component('Layout', { kind: 'grid', columns: 2, spacingX: 14, spacingY: 10, resizes: false })],
      },
    ),
    inPageItemNode: levelItem('inPageItemNode'),
  },
  { size: [686, 700], has: [component('levelView_pageItemNode')] },
);

// ---- all levels for a while ------------------------------------------------------------------------

/** The same button twice: on some hosts more than one reward can come at once. */
const unlockAllButton = (number: '' | '2', place: Place = {}): Thing => {
  // The words are moved to the right by half the room of the film sign, so that sign and words
  // together stand in the middle of the button.
  const face = rimmed('解锁全部', 'video', 34, { at: [FILM_ROOM / 2, 5] });
  // The number is part of the node names, so the labels and the countdown of the two buttons can
  // be told apart; lbUnlockAllTime2, for example, belongs to the second. The quiet button has the
  // full 324 by 96 and comes last, so once shown it covers the film and the words with the
  // hourglass and the time.
  const parts: Items = {
    film: film(324),
    [`lbUnlockAll${number}`]: face,
    [`lbUnlockAllNode${number}`]: picture(
      drawUi('button', 'quiet', 324, 96),
      { at: [0, 0], hidden: true },
      {
        hourglass: picture(drawIcon('hourglass-done'), { at: [-92, 5], size: 32 }),
        [`lbUnlockAllTime${number}`]: words('', { letters: 34 }, { at: [28, 5], size: [180, 50] }),
      },
    ),
  };
  // The tap is on the background and not on the face, so the button also answers while the
  // countdown covers it.
  const background = picture(
    drawUi('button', 'video', 324, 96),
    { at: [0, 0], has: [unlockAll.tapped('btnClick_unlockAllLv')] },
    parts,
  );
  // The outer group is what levelView switches on and off as a whole. Place comes last and may
  // override the size or hide the button from the start.
  return group({ [`btnUnlockAllLvBg${number}`]: background }, { size: [324, 96], ...place });
};

// ---- the page ----------------------------------------------------------------------------------------

const SHORTCUT = { at: [0, 0], size: [120, 120] } as const;
/**
 * Hidden at first: levelView decides in its table of shortcuts which of these appear, so a new one
 * needs an entry there or it stays hidden. The place is [0, 0] because the row around it sets the
 * real one.
 */
const shortcut = (what: PropName, name: string, handler: string, more: Items = {}): Thing => {
  const button = sticker(what, name, handler, { ...SHORTCUT, hidden: true }, 78);
  // Adds parts such as a red dot after the sticker's own; a part of the same name would replace
  // the sticker's.
  return { ...button, parts: { ...(button.parts as Items), ...more } };
};
/** A shortcut that knows itself whether it is there. */
const ownShortcut = (what: PropName, name: string, owner: string, handler: string, more: Items = {}): Thing => {
  // The component named owner sits on the button itself and also receives its taps. Unlike the
  // shortcuts above it is not hidden here, as levelView does not switch it on.
  const button = screen(owner).sticker(what, name, handler, { ...SHORTCUT, has: [component(owner)] }, 78);
  return { ...button, parts: { ...(button.parts as Items), ...more } };
};
/**
 * The badge sits at the upper right of a button of 120 by 120. A place given by the caller
 * overrides this corner.
 */
const news = (place: Place = {}) => picture(drawUi('badge'), { at: [34, 48], ...place });

/**
 * The order here is the order in the row. The names are used by code: levelView looks up btnMode6,
 * mode6Video, btnSignIn, signInRedNode and others by them, also those that lie inside a button.
 */
const shortcuts: Items = {
  btnSignIn: shortcut('icon:calendar', '签到', 'btnClick_signIn', { signInRedNode: news() }),
  btnPack: ownShortcut('icon:wrapped-gift', '', 'limitedTimePackBtn', 'btnClick_showLimitedTimePackView', {
    lbLockTime: words(
      '',
      { letters: 22, color: UI.paper, rim: UI.ink, lineHeight: 26 },
      { at: [0, -34], size: [112, 54] },
    ),
  }),
  btnInvite: ownShortcut('icon:handshake', '邀请', 'InviteBtn', 'btnClick_click'),
  btnWelfare: ownShortcut('icon:money-bag', '福利', 'welfareLimitedBtn', 'btnClick_showWelfareView'),
  btnInGame: ownShortcut('icon:money-bag', '侧边栏', 'common_inGameBtnKS', 'btnClick_inGame', { awardNaode: news() }),
  btnMode6: shortcut('icon:clapper-board', '大师挑战', 'btnClick_mode6', {
    mode6Video: filmMark([34, 48]),
  }),
  btnShare: shortcut('icon:mobile-phone-with-arrow', '分享', 'btnClick_share'),
  btnPrivate: shortcut('icon:shield', '隐私', 'btnClick_privacy'),
  changeBtn: shortcut('icon:game-die', '换一批', 'btnClick_change'),
  toggleResetLv: picture(
    drawUi('toggle'),
    {
      at: [0, 18],
      hidden: true,
      has: [
        component('Toggle', {
          changes: [{ component: 'levelView', handler: 'toggle_resetLv' }],
        }),
      ],
    },
    {
      on: picture(drawUi('toggle', true), { at: [0, 0] }),
      name: words('循环重玩', { letters: 24, color: UI.paper, rim: UI.ink }, { at: [0, -48] }),
    },
  ),
  resetLvViewNode: words(
    '点亮关卡右上角的圈\n排个重玩的顺序',
    { letters: 28 },
    { at: [0, 0], size: [300, 90], hidden: true },
  ),
};

/**
 * Has no height and hangs at the top edge of the window, so the y values count down from that edge
 * and stay right in a longer window. btnMain and btnBack share one place, and levelView shows one
 * of the two: back in the mode opened by videos, the list of modes elsewhere.
 */
const head = group(
  {
    btnMain: knob('modes', 'btnClick_main', { at: [-303, -84] }),
    btnBack: knob('back', 'btnClick_back', { at: [-303, -84], hidden: true }),
    field: picture(
      drawUi('field', 120, 88),
      { at: [-41, -84], size: [396, 88] },
      {
        sign: picture(sign('search', UI.soft), { at: [-154, -2], size: 50 }),
        editBoxSearch: group(
          { lbSearch: words('', { letters: 28, align: 'left' }, { at: [0, 0], size: [240, 44] }) },
          {
            at: [1, 0],
            size: [240, 88],
            has: [
              component('EditBox', {
                placeholder: '搜索关卡名字',
                maxLength: 12,
                changes: [{ component: 'levelView', handler: 'editBoxSearch_change' }],
              }),
            ],
          },
        ),
        btnClear: area(
          [76, 88],
          { at: [158, 0], hidden: true, has: [tapped('btnClick_clearSearch')] },
          { sign: picture(drawUi('mark', 'close', 'soft', 24), { at: [0, 0] }) },
        ),
      },
    ),
    removeAdNode: picture(drawUi('mark', 'tick', 'video', 24), { at: [196, -84], hidden: true }),
    lbTestNode: words('无广告版', { letters: 28 }, { at: [290, -84], size: [150, 40], hidden: true }),
    shortcuts: group(shortcuts, {
      at: [0, -190],
      size: [0, 120],
      has: [component('Layout', { kind: 'row' })],
    }),
    lbNothing: words(
      '没有这个名字',
      { letters: 24, color: UI.paper, rim: UI.wrong },
      { at: [-164, -146], hidden: true },
    ),
  },
  { size: [750, 0], anchor: [0.5, 1], has: atEdges({ top: 0 }) },
);

/**
 * Both unlock buttons lie on the same spot. levelView shows at most one of them, depending on
 * whether the host gives several rewards at once. The group is used as a part of middle, and
 * MyPageView finds lbCurPage by that path.
 */
const foot = group({
  pager: group(
    {
      btnPreviousPage: knob('back', 'btnClick_previousPage', { at: [-112, 0] }, 'secondary'),
      lbCurPage: words('', { letters: 34 }, { at: [0, 0], size: [116, 48] }),
      btnNextPage: knob('next', 'btnClick_nextPage', { at: [112, 0] }, 'secondary'),
    },
    { at: [-175, 0] },
  ),
  unlockAll: group(
    {
      btnUnlockAllLv: unlockAllButton(''),
      btnUnlockAllLvKs: unlockAllButton('2', { hidden: true }),
    },
    { at: [171, 0], has: [component('levelView_unlockAllNode')] },
  ),
});

/**
 * Components here find their nodes by paths from the root, such as middle/myPageView/pageItemNode,
 * so moving or renaming a node means changing the paths too. The pages and the results of a search
 * share the panel, and the results are hidden to begin with. A found row is 24 + 328 + 14 + 328 +
 * 24 = 718 wide, the width of searchContent. imgPassed is anchored at its left end, so a change of
 * its width moves just the right end. levelItemNode is the pattern that GridListView copies for a
 * found level.
 */
const middle = group(
  {
    panel: picture(drawUi('panel', 160, 160), { at: [0, 0], size: [714, 872] }),
    ribbon: picture(
      drawUi('ribbon', 420),
      { at: [0, 420], scale: 0.86 },
      { lbModeName: words('', { letters: 54, color: UI.paper }, { at: [0, 14], size: [320, 70] }) },
    ),
    passedNode: group(
      {
        track: picture(drawUi('track', 60, 36), { at: [0, 0], size: [132, 36] }),
        imgPassed: picture(drawUi('fill', 'primary', 60, 28), { at: [-62, 0], size: [122, 28], anchor: [0, 0.5] }),
        lbPassed: words('', { letters: 22, color: UI.paper, rim: UI.ink }, { at: [8, 0], size: [110, 30] }),
        star: picture(drawUi('star', true, 26), {
          at: [-66, 3],
          has: [component('common_starNode'), component('common_restNode')],
        }),
      },
      { at: [268, 399] },
    ),
    myPageView: window(
      [686, 700],
      { content: group({}, { size: [686, 700] }), pageItemNode: pageItem },
      {
        has: [
          component('PageView'),
          component('MyPageView', {
            pageItemNode: { node: 'middle/myPageView/pageItemNode' },
            lbCurPage: { node: 'middle/foot/pager/lbCurPage' },
          }),
        ],
      },
    ),
    foot,
    searchScrollView: window(
      [686, 800],
      {
        ground: ground(UI.cream, { size: [800, 2000] }),
        searchContent: group({}, { size: [718, 0], anchor: [0.5, 1] }),
      },
      {
        hidden: true,
        has: [
          component('ScrollView', { vertical: true, content: { node: 'middle/searchScrollView/searchContent' } }),
          component('GridListView', {
            GridListItem: { node: 'middle/levelItemNode' },
            type: 1,
            _padding: 24,
            spaceX: 14,
            spaceY: 20,
          }),
        ],
      },
    ),
    levelItemNode: levelItem('levelItemNode', component('levelView_foundItemNode')),
  },
  { size: [714, 872] },
);

/**
 * BlockInput on the page keeps touches from reaching a screen underneath. The component levelView
 * sits on the root, so it has the head and the middle below it and can find their nodes by name.
 */
export default group(
  { page: page('#c9e9f8', { has: [component('BlockInput')] }), head, middle },
  { size: [750, 1334], has: [component('levelView')] },
);
