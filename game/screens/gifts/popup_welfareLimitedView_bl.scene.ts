import { sideBarPopup } from './sideBarPopup.scene.ts';

export default sideBarPopup('popup_welfareLimitedView', '免费解锁');
