import { sideBarPopup } from './sideBarPopup.scene.ts';

export default sideBarPopup('popup_inGameKsView', '免费解锁');
