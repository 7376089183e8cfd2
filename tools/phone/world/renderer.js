// The renderer: React hands over trees of nodes, never changing one that it handed over before.
(() => {
  const { host } = globalThis;
  const { measures } = globalThis.moduleTools;
  const nothing = () => {};
  const after = globalThis.setTimeout;

  const copy = (node, changes) => ({ ...node, children: [...node.children], ...changes });
  globalThis.roots = {};
  globalThis.nativeFabricUIManager = {
    ...measures,
    createNode: (tag, viewName, _root, props, instance) => ({
      tag,
      viewName,
      props: { ...props },
      children: [],
      instance,
    }),
    cloneNode: (node) => copy(node),
    cloneNodeWithNewChildren: (node, children = []) => copy(node, { children: [...children] }),
    cloneNodeWithNewProps: (node, props) => copy(node, { props: { ...node.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (node, first, second) =>
      copy(node, {
        children: second ? [...first] : [],
        props: { ...node.props, ...(second ?? first) },
      }),
    appendChild: (parent, child) => {
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (set, child) => {
      set.push(child);
      return set;
    },
    completeRoot: (tag, set) => {
      globalThis.roots[tag] = [...set];
      host.treeChanged();
    },
    registerEventHandler: (handler) => {
      globalThis.sendEvent = handler;
    },
    dispatchCommand: (node, name, args) => host.command(node, name, args),
    sendAccessibilityEvent: nothing,
    configureNextLayoutAnimation: nothing,
    findShadowNodeByTag_DEPRECATED: () => null,
    findNodeAtPoint: nothing,
    setIsJSResponder: nothing,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };
  globalThis.RN$LegacyInterop_UIManager_getConstants = () => ({});
  globalThis.RN$LegacyInterop_UIManager_getConstantsForViewManager = () => ({
    NativeProps: {},
    Commands: {},
  });
  globalThis.RN$LegacyInterop_UIManager_getDefaultEventTypes = () => ({});
  globalThis.nativeRuntimeScheduler = {
    unstable_scheduleCallback: (_priority, run) => {
      const job = {};
      after(() => {
        let next = run;
        while (!job.isOver && typeof next === 'function') next = next(false);
      }, 0);
      return job;
    },
    unstable_cancelCallback: (job) => {
      if (job) job.isOver = true;
    },
    unstable_shouldYield: () => false,
    unstable_requestPaint: nothing,
    unstable_now: () => Date.now(),
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
})();
