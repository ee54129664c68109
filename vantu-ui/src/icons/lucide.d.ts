declare module 'lucide/dist/esm/icons/*' {
  const shapes: import('./shapes').Shapes;
  export default shapes;
}
