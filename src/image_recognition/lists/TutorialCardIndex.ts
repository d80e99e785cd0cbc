/** The parts of a tutorial's card, by their public names. */
export { Content } from '@/image_recognition/camera/tutorial/card/Content';
export { Footer } from '@/image_recognition/camera/tutorial/card/Footer';
export { Header } from '@/image_recognition/camera/tutorial/card/Header';
export { InnerModal } from '@/image_recognition/camera/tutorial/card/InnerModal';
export { Media } from '@/image_recognition/camera/tutorial/card/Media';
export { Steps } from '@/image_recognition/camera/tutorial/card/Steps';
export { Title } from '@/image_recognition/camera/tutorial/card/Title';
export { EmptyMedia } from '@/image_recognition/camera/tutorial/EmptyMedia';
