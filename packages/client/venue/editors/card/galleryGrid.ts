const TILE_GAP = 10;

/** Where the tiles stand: the cover takes two columns of two rows, the next fill the room beside it, the rest go below. */
export function galleryGrid(gridWidth: number) {
  const columns = gridWidth >= 520 ? 4 : 3;
  const width = (gridWidth - TILE_GAP * (columns - 1)) / columns;
  const height = Math.round(width * 0.72);
  const beside = 2 * (columns - 2);

  const cellOf = (position: number) => {
    if (position === 0) return { column: 0, row: 0, span: 2 };
    const below = position - 1 - beside;
    if (below >= 0) return { column: below % columns, row: 2 + Math.floor(below / columns), span: 1 };
    return { column: 2 + ((position - 1) % (columns - 2)), row: Math.floor((position - 1) / (columns - 2)), span: 1 };
  };

  return (position: number) => {
    const { column, row, span } = cellOf(position);
    return {
      left: column * (width + TILE_GAP),
      top: row * (height + TILE_GAP),
      width: span * (width + TILE_GAP) - TILE_GAP,
      height: span * (height + TILE_GAP) - TILE_GAP,
    };
  };
}

export type TileBox = ReturnType<ReturnType<typeof galleryGrid>>;
