/*
 * Gathers the dialog's frame and its three regions under one name.
 */
import { ModalRoot } from './ModalFrame'
import { ModalContent, ModalFooter, ModalHeader } from './regions'

export const Modal = { Root: ModalRoot, Header: ModalHeader, Content: ModalContent, Footer: ModalFooter }
