import { sideBarPopup, wayToGift } from './sideBarPopup.scene.ts';

export default sideBarPopup('popup_welfareLimitedView', wayToGift('免费解锁'));
