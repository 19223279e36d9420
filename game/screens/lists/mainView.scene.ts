// The modes of the game: every kind of fun has a row, with somebody who waits there.

import { drawUi, type PropName, UI } from '../../../art/index.ts';
import { atEdges, page, screen } from '../../../workshop/kit/interface.ts';
import { area, component, group, picture, type Thing, window, words } from '../../../workshop/kit/scene.ts';
import type { Items } from '../../common/scene.ts';

const { knob, press } = screen('mainView');
const item = screen('mainView_modeItemNode');

const modeItem = group(
  {
    modeNameBg: area([694, 154], { at: [0, 0], has: [component('Sprite')] }),
    imgModeIcon: area([694, 204], { at: [0, 35], has: [component('Sprite')] }),
    lbModeName: words('', { letters: 48, color: UI.paper, align: 'left' }, { at: [-32, 5], size: [330, 64] }),
  },
  { size: [694, 154], has: [component('mainView_modeItemNode'), item.tapped('btnClick_go')] },
);

const head = group(
  {
    btnBack: knob('home', 'btnClick_home', { at: [-303, -84] }),
    btnSet: knob('gear', 'btnClick_set', { at: [-199, -84] }),
    title: words('选个玩法', { letters: 48 }, { at: [0, -84] }),
    infoDoor: area([200, 80], { at: [0, -84], has: [component('myTouchNode2')] }),
    removeAdNode: picture(drawUi('mark', 'tick', 'video', 24), { at: [196, -84], hidden: true }),
    lbTestNode: words('无广告版', { letters: 28 }, { at: [290, -84], size: [150, 40], hidden: true }),
  },
  { size: [750, 0], anchor: [0.5, 1], has: atEdges({ top: 0 }) },
);

/** A button for something that the host can do for the game; each shows itself on its own host. */
const hostGift = (what: PropName, name: string, owner: string, handler: string, x: number, award = ''): Thing => {
  const button = screen(owner).sticker(what, name, handler, { at: [x, 96], has: [component(owner)] }, 72);
  const more = award && { [award]: picture(drawUi('badge'), { at: [30, 44] }) };
  return { ...button, parts: { ...(button.parts as Items), ...more } };
};
const desktop = (owner: string, award?: string) =>
  hostGift('icon:house', '加桌面', owner, 'btnClick_addHome', -314, award);
const favourite = (owner: string, name: string) => hostGift('icon:star', name, owner, 'btnClick_favorite', 314);

const foot = group(
  {
    btnAddHome: desktop('common_addHomeBtn'),
    btnAddHomeKS: desktop('common_addHomeBtnKS', 'addHomeAwardNaode'),
    btnAddHomeBl: desktop('common_addHomeBtnBl', 'addHomeAwardNaode'),
    btnFavorite: favourite('common_favoriteBtn', '收藏'),
    btnFavoriteKS: favourite('common_favoriteBtnKS', '设常用'),
    btnAll: press('primary', '继续主线', 'btnClick_all', { at: [0, 96], width: 500, height: 108, letters: 48 }),
    lbVersion: words('', { letters: 22, color: UI.soft }, { at: [0, 22] }),
    debugDoor: area(
      [120, 60],
      { at: [120, 26], opacity: 0, has: [component('myDebugTouchNode')] },
      { sign: picture(drawUi('mark', 'gear', 'soft', 22), { at: [0, -4] }) },
    ),
  },
  { size: [750, 0], anchor: [0.5, 0], has: atEdges({ bottom: 0 }) },
);

export default group(
  {
    page: page('#dfd3f7', { has: [component('BlockInput')] }),
    scrollView: window(
      [750, 1052],
      { content: group({}, { size: [750, 1052], anchor: [0.5, 1] }) },
      {
        has: [
          ...atEdges({ top: 112, bottom: 162 }),
          component('ScrollView', { vertical: true }),
          component('GridListView', { GridListItem: { node: 'modeItemNode' }, _padding: 52 }),
        ],
      },
    ),
    modeItemNode: modeItem,
    head,
    foot,
  },
  { size: [750, 1334], has: [component('mainView')] },
);
