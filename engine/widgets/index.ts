// The parts of an interface. Importing this file offers them to prefabs.

import { offerComponents } from '../prefab.ts';
import { Button } from './button.ts';
import { EdgeAlign } from './edge-align.ts';
import { EditBox } from './edit-box.ts';
import { Layout } from './layout.ts';
import { PageView } from './page-view.ts';
import { ScrollView } from './scroll-view.ts';
import { Toggle } from './toggle.ts';

// The shorthand makes each class's identifier its key, so renaming a class here also changes the
// name it is offered under.
offerComponents({ Button, EdgeAlign, EditBox, Layout, PageView, ScrollView, Toggle });

export type { Click } from './button.ts';
export { turnWheelAt } from './scroll-view.ts';
/**
 * `Axis` and `makeCalls` are not passed on: the widgets import them straight from their own files.
 */
export { Button, EdgeAlign, EditBox, Layout, PageView, ScrollView, Toggle };
