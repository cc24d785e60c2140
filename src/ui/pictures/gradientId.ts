import { useId } from "react";

/** Names a gradient inside a drawing. In the browser all drawings of a page share their ids. */
export const useGradientId = () => `gradient${useId().replace(/\W/g, "")}`;
