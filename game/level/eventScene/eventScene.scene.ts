// Everything in a scene can be touched, and some of it is wrong or helps: it is tapped, swiped, held, or something is
// carried there. All that players touch is somewhere in "maskNode".

import { stepScene } from '../../../workshop/kit/index.ts';

export { carried, touched } from '../../../workshop/kit/boxes.ts';
export { onShelf } from '../../../workshop/kit/shelf.ts';

export const eventScene = stepScene('maskNode', { component: 'RegisterEventLevelBase', timeAt: 360 });
